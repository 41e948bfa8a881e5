/*
 * Checks the form that comes out of a list of definitions: panels and their fields, titles,
 * labels, inputs, conditions and defaults. The helper 'map' completes sparse definitions and maps
 * them with the light theme; 'mapOne' does so for a single field called 'it'. Conditions come back
 * as functions, so those tests call them with a context that holds the form's values.
 */
import { lightTheme } from '@yav/ui';
import { mapStudioFields } from './mapStudioFields';
import type { StudioField } from './StudioField';

/**
 * Each definition's own values replace the defaults, so a test names just what matters to it.
 * Without a sequence, the fields keep the order of the list.
 */
const map = (definitions: Partial<StudioField>[], mapper?: (field: StudioField) => StudioField) =>
  mapStudioFields(
    definitions.map((definition, index) => ({
      name: `field${index}`,
      type: 'string',
      modelField: 'attrs',
      sequence: index,
      ...definition,
    })),
    lightTheme.colors,
    mapper,
  );
const mapOne = (definition: Partial<StudioField>) => map([{ name: 'it', ...definition }]).fields.it;
const context = (objectState: object) => ({ objectState, storeState: {} as any });

test('fields stand in the panel before them, in each container anew', () => {
  // Listed backwards to show that sequence decides. In attrs the order is a, P, gap, b: the spacer
  // doesn't end panel P, so b still belongs to it. The container zAttrs starts without a panel.
  const { fields, panels } = map([
    { name: 'c', modelField: 'zAttrs', sequence: 9 },
    { name: 'b', sequence: 4 },
    { name: 'gap', type: 'spacer', sequence: 3 },
    { name: 'P', type: 'panel', title: 'Parcels', sequence: 2 },
    { name: 'a', sequence: 1 },
  ]);
  expect(fields.a.parentPanel).toBeUndefined();
  expect(fields.b.parentPanel).toBe('P');
  expect(fields.c.parentPanel).toBeUndefined();
  expect(Object.keys(panels)).toEqual(['P', 'gap']);
});

test('of two fields with one name the later container wins', () => {
  // Containers go by name, so zAttrs comes after attrs although it is listed first. Its default of
  // 0 counts as a value.
  const { fields, defaults } = map([
    { name: 'size', modelField: 'zAttrs', title: 'Z', defaultValue: 0 },
    { name: 'size', modelField: 'attrs', title: 'A', defaultValue: 1 },
  ]);
  expect(fields.size.titleKey).toBe('Z');
  expect(defaults).toEqual({ size: 0 });
});

// Attributes that can't be parsed count as none. With showTitle the title goes, unless the panel
// is a tab or can collapse.
test.each([
  [null, 'Title', false],
  ['{oops', 'Title', false],
  ['{"showTitle":true}', undefined, false],
  ['{"showTitle":true,"tab":true}', 'Title', false],
  ['{"showTitle":true,"canCollapse":true}', 'Title', true],
])('a panel with the attributes %s has the title %s', (widgetAttrs, titleKey, isCollapsible) => {
  const { panels } = map([{ name: 'P', type: 'panel', title: 'Title', widgetAttrs }]);
  expect(panels.P).toMatchObject({ titleKey, isCollapsible });
});

// The order of the looks in the table decides, not that of the words in the css: success comes
// after warning there. Type and colour are set apart, so 'dark danger' gets one from each word.
test.each([
  ['warning', { type: 'error' }],
  ['text-success and warning', { type: 'success' }],
  ['secondary', { type: 'info', color: lightTheme.colors.secondaryColor }],
  ['dark danger', { type: 'danger', color: lightTheme.colors.secondaryColor_dark }],
  [undefined, { type: 'info' }],
])('a label with the css %s looks so', (css, look) => {
  const { options } = mapOne({ type: 'label', title: 'Hi', widgetAttrs: JSON.stringify({ css }) });
  expect(options).toEqual({ message: 'Hi', ...look });
});

/**
 * Fields with a component of their own all have the widget 'custom', so the component's name tells
 * more.
 */
const widgetOf = (definition: Partial<StudioField>) => {
  const { type, widget, customComponent, options } = mapOne(definition);
  return [type, customComponent?.name ?? widget, Object.keys(options ?? {})];
};

test.each<[Partial<StudioField>, ReturnType<typeof widgetOf>]>([
  [{ type: 'string' }, ['string', undefined, []]],
  [{ type: 'decimal', scale: 0 }, ['number', undefined, ['scale']]],
  [{ type: 'string', widget: 'Email' }, ['email', undefined, []]],
  [{ type: 'string', widget: 'Html' }, ['string', 'HTML', []]],
  [{ type: 'integer', isSelectionField: true }, ['number', 'CustomPicker', ['item']]],
  [{ type: 'many-to-many' }, ['array', 'CustomTagList', ['targetModel']]],
  [{ type: 'reference' }, ['object', 'CustomSearchBar', ['item']]],
  [{ type: 'many-to-one', widget: 'Image' }, ['object', 'file', ['returnBase64String']]],
  [{ type: 'many-to-one', widget: 'Drawing' }, ['object', 'signature', ['popup']]],
  [{ type: 'datetime' }, ['datetime', undefined, ['popup']]],
  [{ type: 'button' }, ['object', 'CustomButton', ['item']]],
])('%j gets its input', (definition, expected) => {
  expect(widgetOf(definition)).toEqual(expected);
});

test('an integer stays one in a selection', () => {
  const { validationOptions } = mapOne({ type: 'integer', isSelectionField: true });
  // The picker replaces the options of the integer, scale included, but not its validation.
  expect(validationOptions).toHaveProperty('integer');
});

test('conditions decide on the values of the form', () => {
  const it = mapOne({ requiredIf: 'qty > 1', showIf: 'status == 2', hideIf: 'qty == 5' });
  expect(it.requiredIf!(context({ qty: 2 }))).toBe(true);
  expect(it.readonlyIf!(context({}))).toBe(false);
  expect(it.hideIf!(context({ qty: 1, status: 2 }))).toBe(false);
  // Status 1 fails the showIf, and its negation hides the field although hideIf itself is false.
  expect(it.hideIf!(context({ qty: 1, status: 1 }))).toBe(true);
  expect(it.hideIf!(context({ qty: 5, status: 2 }))).toBe(true);
  expect(mapOne({ hidden: true, showIf: 'true' }).hideIf!(context({}))).toBe(true);
  // The mapper runs before the field is built, so what it sets takes effect in the rules.
  const { fields } = map([{ name: 'it' }], (field) => ({ ...field, hidden: true }));
  expect(fields.it.hideIf!(context({}))).toBe(true);
});
