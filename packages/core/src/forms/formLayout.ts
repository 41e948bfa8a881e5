import { sortByOrder } from '@yav/ui';
import { checkNullString } from '../values/texts';
import type {
  FormConfig,
  FormContentField,
  FormContentItem,
  FormContentPanel,
  FormRule,
  FormRuleContext,
} from './FormConfig';

/** Panels are as wide as so many twelfths of the place that they stand in. */
export const DEFAULT_COLSPAN = 12;

const never: FormRule = () => false;

export const isField = (item: FormContentItem): item is FormContentField => 'type' in item;

export const getFields = (config?: FormConfig | null): FormContentField[] =>
  sortByOrder(
    Object.entries(config?.fields ?? {}).map(([key, field]) => ({
      ...field,
      key,
      hideIf: field.hideIf ?? never,
      requiredIf: field.requiredIf ?? never,
      readonlyIf: field.readonlyIf ?? never,
    })),
  );

export const getPanels = (config?: FormConfig | null): FormContentPanel[] =>
  sortByOrder(Object.entries(config?.panels ?? {}).map(([key, panel]) => ({ ...panel, key })));

export const getConfigItems = (config?: FormConfig | null): FormContentItem[] =>
  sortByOrder<FormContentItem>([...getFields(config), ...getPanels(config)]);

function getPanelContent(
  panelKey: string,
  fields: FormContentField[],
  panels: FormContentPanel[],
): FormContentItem[] {
  if (fields.length === 0) return [];

  // What this panel holds itself can't be found again further down: panels in a circle end here.
  const otherFields = fields.filter(({ parentPanel }) => parentPanel !== panelKey);
  const otherPanels = panels.filter(({ parent }) => parent !== panelKey);
  return sortByOrder<FormContentItem>([
    ...fields.filter(({ parentPanel }) => parentPanel === panelKey),
    ...panels
      .filter(({ parent }) => parent === panelKey)
      .map((panel) => ({
        ...panel,
        colSpan: panel.colSpan ?? DEFAULT_COLSPAN,
        content: getPanelContent(panel.key, otherFields, otherPanels),
      })),
  ]);
}

/** The form as a tree: its root fields and panels, each panel with its content. */
export function sortContent(config?: FormConfig | null): FormContentItem[] {
  const fields = getFields(config);
  const panels = getPanels(config);
  const rootPanels = panels.filter(({ parent }) => checkNullString(parent));
  if (rootPanels.length === 0) return fields;

  return sortByOrder<FormContentItem>([
    ...fields.filter(({ parentPanel }) => checkNullString(parentPanel)),
    ...rootPanels.map((panel) => ({
      ...panel,
      content: getPanelContent(panel.key, fields, panels),
    })),
  ]);
}

/** So many of the fields that the record shows, from the top, in their panels. */
export function takeFirstFields(
  content: FormContentItem[],
  context: FormRuleContext,
  count: number,
): FormContentItem[] {
  let left = count;
  const take = (items: FormContentItem[]): FormContentItem[] =>
    items.flatMap((item): FormContentItem[] => {
      if (left === 0) return [];
      if (!isField(item)) return [{ ...item, content: take(item.content ?? []) }];
      if (item.hideIf(context)) return [];
      left -= 1;
      return [item];
    });
  return take(content);
}
