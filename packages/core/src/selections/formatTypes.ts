/*
 * Reshapes registry entries into nested records, so that a value can be read by type key, field
 * and code name, with the whole list beside the names.
 */
import type { Selection } from './SelectionTable';
import type { SelectionItem } from './TypeObject';

/** What the registry holds of one declaration. */
export type SelectionEntry = {
  modelName: string;
  specificKey?: string;
  selections: Record<string, { list: SelectionItem[] }>;
};

export type FormattedTypes = Record<string, Record<string, Selection>>;

/** "com.zolvec.apps.stock.db.StockMove" gives "StockMove". */
const getSelectionTitle = (modelName: string) => modelName.split('.').at(-1)!;

/**
 * `specificKey` wins over the model's own name, which lets two declarations of the same model
 * stand side by side.
 */
export const getTypeKey = ({
  modelName,
  specificKey,
}: {
  modelName: string;
  specificKey?: string;
}) => specificKey ?? getSelectionTitle(modelName);

function formatSelection({ list }: { list: SelectionItem[] }): Selection {
  // Items without a key stay in the list but get no named property.
  const namedItems = list.filter(({ key }) => key != null);
  // `list` comes last, so an item whose key is "list" can't take the place of the array.
  return { ...Object.fromEntries(namedItems.map(({ key, value }) => [key, value])), list };
}

export function formatTypes(entries?: SelectionEntry[] | null): FormattedTypes {
  const types: FormattedTypes = {};
  for (const entry of entries ?? []) {
    // A later entry with the same type key replaces the earlier one whole. Their fields aren't
    // merged.
    types[getTypeKey(entry)] = Object.fromEntries(
      Object.entries(entry.selections).map(([field, selection]) => [
        field,
        formatSelection(selection),
      ]),
    );
  }
  return types;
}
