import { ChipSelect, type ChipSelectItem } from '@yav/ui';
import { useMemo } from 'react';
import type { Selection } from '../selections/SelectionTable';
import { type ChipItem, useTypeHelpers } from '../selections/useTypeHelpers';

type SelectionChipsProps = {
  selection: Partial<Selection> | null | undefined;
  /** The values that are offered; all when absent. */
  values?: unknown[];
  selectedItems: ChipItem[];
  onChange: (selectedItems: ChipItem[]) => void;
  mode?: 'switch' | 'multi';
};

/** Filters a list by the values of a selection field, such as a status. */
export function SelectionChips({
  selection,
  values,
  selectedItems,
  onChange,
  mode = 'switch',
}: SelectionChipsProps) {
  const { getSelectionItems } = useTypeHelpers();
  const items = useMemo(() => {
    const all = getSelectionItems(selection, selectedItems);
    return values ? all.filter(({ value }) => values.includes(value)) : all;
  }, [getSelectionItems, selection, selectedItems, values]);

  return (
    <ChipSelect
      mode={mode}
      isRefresh
      selectionItems={items as (ChipItem & ChipSelectItem)[]}
      onChangeValue={onChange}
    />
  );
}
