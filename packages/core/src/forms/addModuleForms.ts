import type { FormConfig, FormsRegister } from './FormConfig';

type Entries<Entry> = Record<string, Entry> | null | undefined;

const isEmptyMap = (entries: Entries<unknown>) => !entries || Object.keys(entries).length === 0;

/** Entries of both maps; where both have a key, the added entry is laid over the old one. */
function mergeEntries<Entry extends object>(old: Entries<Entry>, added: Entries<Entry>) {
  if (isEmptyMap(added)) return old ?? undefined;
  if (isEmptyMap(old)) return added ?? undefined;

  const merged = { ...old };
  for (const [key, entry] of Object.entries(added!)) merged[key] = { ...old![key], ...entry };
  return merged;
}

export const mergePanels = mergeEntries<NonNullable<FormConfig['panels']>[string]>;
export const mergeFields = mergeEntries<FormConfig['fields'][string]>;

const mergeForm = (old: FormConfig, added: FormConfig): FormConfig => ({
  ...old,
  ...added,
  panels: mergePanels(old.panels, added.panels),
  fields: mergeFields(old.fields, added.fields) ?? {},
});

/** The forms of both registers: one that both have is extended by the added one, or replaced. */
export function addModuleForms(
  forms: FormsRegister | null | undefined,
  added: FormsRegister | null | undefined,
  options?: { replaceOld?: boolean },
): FormsRegister {
  if (isEmptyMap(added)) return forms ?? {};
  if (isEmptyMap(forms)) return added!;

  const merged = { ...forms };
  for (const [key, form] of Object.entries(added!)) {
    merged[key] = merged[key] && !options?.replaceOld ? mergeForm(merged[key], form) : form;
  }
  return merged;
}
