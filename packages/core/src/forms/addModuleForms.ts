import type { FormConfig, FormSource, FormsRegister } from './FormConfig';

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

const madeForms = new WeakMap<() => FormConfig, FormConfig>();

/** The form itself, made once: those who show it compare it by identity. */
export function makeForm(source: FormSource): FormConfig {
  if (typeof source !== 'function') return source;
  const made = madeForms.get(source) ?? source();
  madeForms.set(source, made);
  return made;
}

function mergeForm(old: FormSource, added: FormSource): FormSource {
  const merge = (): FormConfig => {
    const [first, second] = [makeForm(old), makeForm(added)];
    return {
      ...first,
      ...second,
      panels: mergePanels(first.panels, second.panels),
      fields: mergeFields(first.fields, second.fields) ?? {},
    };
  };
  return typeof old === 'function' || typeof added === 'function' ? merge : merge();
}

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
