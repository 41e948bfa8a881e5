/*
 * Turns definitions of custom fields into a form: fields, panels and default values, each keyed by
 * name. mapStudioFields walks through the containers, sorts each by sequence and remembers the
 * latest panel as the parent of the fields that follow. createField gives labels, separators and
 * buttons their fixed components and leaves the rest to createDataField, which joins the
 * conditions with the input that getInput chooses. Formulas become functions here and are run
 * later, with the context of the form.
 */
import { HorizontalRule, Label, type ThemeColors } from '@yav/ui';
import type { ComponentProps } from 'react';
import type { FormField, FormFieldType, FormPanel, FormRule } from '../forms/FormConfig';
import { uncheckedText } from '../translations/TextTable';
import { CustomButton } from './CustomButton';
import { CustomPicker } from './CustomPicker';
import { CustomSearchBar } from './CustomSearchBar';
import { CustomTagList } from './CustomTagList';
import { combinedFormula, reverseFormula } from './combineFormulas';
import { createFormulaFunction, type Formula } from './createFormulaFunction';
import { groupByContainer } from './groupByContainer';
import { manageDependsOnFormula } from './manageDependsOnFormula';
import { readContainer } from './readContainer';
import type { StudioField } from './StudioField';

/**
 * The names of all containers share these records, so a later field replaces an earlier one of the
 * same name.
 */
type StudioFormContent = {
  fields: Record<string, FormField>;
  panels: Record<string, FormPanel>;
  defaults: Record<string, any>;
};

type LabelLook = Pick<ComponentProps<typeof Label>, 'type' | 'color'>;

/** What the words of a label's css say of its look; a later one wins. */
const LABEL_LOOKS: { words: string[]; getLook: (colors: ThemeColors) => LabelLook }[] = [
  { words: ['warning'], getLook: () => ({ type: 'error' }) },
  { words: ['danger'], getLook: () => ({ type: 'danger' }) },
  { words: ['info'], getLook: () => ({ type: 'info' }) },
  { words: ['primary', 'success'], getLook: () => ({ type: 'success' }) },
  {
    words: ['light', 'secondary'],
    // Sets no type, so that of an earlier look stays: 'danger light' is of type danger in the
    // secondary colour.
    getLook: ({ secondaryColor }) => ({ color: secondaryColor }),
  },
  { words: ['dark'], getLook: ({ secondaryColor_dark }) => ({ color: secondaryColor_dark }) },
];

/**
 * Types that aren't listed, such as string or datetime, are passed on under their own name.
 */
const FORM_TYPES: Record<string, FormFieldType> = {
  integer: 'number',
  decimal: 'number',
  'many-to-many': 'array',
  'one-to-many': 'array',
  'many-to-one': 'object',
  reference: 'object',
};
/**
 * Looked up before FORM_TYPES, so a string field with the widget Email becomes an email field.
 */
const WIDGET_TYPES: Record<string, FormFieldType> = { Email: 'email', Url: 'url' };
const WIDGETS: Record<string, string> = {
  Html: 'HTML',
  Password: 'password',
  Drawing: 'signature',
  Image: 'file',
};
const DATE_TYPES = ['date', 'datetime', 'time'];

/**
 * The function is made once per field and called with each context. Boolean() is needed because a
 * formula may give any value: 'qty' with 3 counts as true.
 */
const createCondition = (formula: Formula): FormRule => {
  const evaluate = createFormulaFunction(formula);
  return (context) => Boolean(evaluate(context));
};

const always: FormRule = () => true;

function getLabelLook(css: unknown, colors: ThemeColors): LabelLook {
  const words = typeof css === 'string' ? css : '';
  // Words are found as parts of the css, so 'text-success' counts as success. The looks are merged
  // into a new object on each call, which keeps the table unchanged.
  return LABEL_LOOKS.filter((look) => look.words.some((word) => words.includes(word))).reduce(
    (look, { getLook }) => Object.assign(look, getLook(colors)),
    { type: 'info' } as LabelLook,
  );
}

/** What a definition's type and widget ask for; a later part replaces what an earlier one says. */
function getInput(item: StudioField, definitions: StudioField[]): Partial<FormField> {
  const { widget: studioWidget = '', scale, valueExpr } = item;
  const type = (WIDGET_TYPES[studioWidget!] ?? FORM_TYPES[item.type] ?? item.type) as FormFieldType;
  const widget = WIDGETS[studioWidget!];
  // The parts are merged only at the top level, so options are replaced as a whole. An integer
  // with a selection ends up with the picker's item and without scale 0, but keeps its integer
  // validation, which no later part sets.
  const parts: (Partial<FormField> | false)[] = [
    { type, widget },
    item.type === 'integer' && { validationOptions: { integer: {} }, options: { scale: 0 } },
    item.type === 'decimal' && scale != null && { options: { scale } },
    Boolean(readContainer(item.widgetAttrs).multiline) && {
      options: { multiline: true, adjustHeightWithLines: true },
    },
    Boolean(item.isSelectionField) && {
      widget: 'custom',
      customComponent: CustomPicker,
      options: { item },
    },
    type === 'array' && {
      widget: 'custom',
      customComponent: CustomTagList,
      options: { targetModel: item.targetModel },
    },
    type === 'object' && getObjectInput(item, widget),
    { dependsOn: manageDependsOnFormula(valueExpr, definitions) },
    DATE_TYPES.includes(type) && { options: { popup: true } },
  ];
  // Parts that don't apply are false, which Object.assign skips.
  return Object.assign({}, ...parts);
}

/**
 * Signature and file keep the widget name set by the first part and just add options; other
 * objects are chosen through the search bar.
 */
function getObjectInput(item: StudioField, widget?: string): Partial<FormField> {
  if (widget === 'signature') return { options: { popup: true } };
  if (widget === 'file') return { options: { returnBase64String: false } };
  return { widget: 'custom', customComponent: CustomSearchBar, options: { item } };
}

function createDataField(item: StudioField, definitions: StudioField[]): Partial<FormField> {
  // With hideIf 'qty == 5' and showIf 'status == 2' this is 'qty == 5 || !(status == 2)'. Blank
  // conditions drop out, and without either the field stays visible.
  const hidingFormula = combinedFormula('||', item.hideIf, reverseFormula(item.showIf));
  return {
    helperKey: item.help ? uncheckedText(item.help) : undefined,
    required: item.required,
    requiredIf: createCondition(item.requiredIf),
    readonly: item.readonly,
    readonlyIf: createCondition(item.readonlyIf),
    hideIf: item.hidden ? always : createCondition(hidingFormula),
    ...getInput(item, definitions),
  };
}

function createField(
  item: StudioField,
  definitions: StudioField[],
  colors: ThemeColors,
): Partial<FormField> {
  const custom = { widget: 'custom', hideIf: item.hidden ? always : undefined };
  switch (item.type) {
    case 'label': {
      const look = getLabelLook(readContainer(item.widgetAttrs).css, colors);
      const options = { message: item.title, ...look };
      return { ...custom, type: 'string', customComponent: Label, options };
    }
    case 'separator':
      return {
        ...custom,
        type: 'string',
        customComponent: HorizontalRule,
        options: { style: SEPARATOR_STYLE },
      };
    case 'button':
      return { ...custom, type: 'object', customComponent: CustomButton, options: { item } };
    default:
      return createDataField(item, definitions);
  }
}

function createPanel({ type, title, sequence, widgetAttrs }: StudioField): FormPanel {
  const place: FormPanel = { order: sequence, colSpan: 12, direction: 'column' };
  const titleKey = title == null ? undefined : uncheckedText(title);
  // Returns before the attributes are read, so a spacer keeps its title whatever they say.
  if (type === 'spacer') return { ...place, titleKey };

  const { canCollapse, tab, showTitle } = readContainer(widgetAttrs);
  return {
    ...place,
    // The studio sets the attribute on panels that are to stand without their title.
    titleKey: canCollapse || tab || !showTitle ? titleKey : undefined,
    isCollapsible: Boolean(canCollapse),
  };
}

/** The form that shows these custom fields, and the values that a new record starts with. */
export function mapStudioFields(
  definitions: StudioField[] | null | undefined,
  themeColors: ThemeColors,
  itemMapper: (definition: StudioField) => StudioField = (definition) => definition,
): StudioFormContent {
  const content: StudioFormContent = { fields: {}, panels: {}, defaults: {} };
  // Definitions that couldn't be read give an empty form instead of an error.
  if (!Array.isArray(definitions)) return content;

  for (const [, containerItems] of groupByContainer(definitions)) {
    // Starts anew for each container, so a panel never takes in fields of the next one.
    let parentPanel: string | undefined;
    // A missing sequence counts as 0, and equal ones keep their order. The mapper runs after
    // sorting, so a sequence it changes affects the field's order but not its panel.
    const items = [...containerItems].sort(
      (first, second) => (first.sequence ?? 0) - (second.sequence ?? 0),
    );
    for (const item of items.map(itemMapper)) {
      const { name, type, title, sequence, defaultValue } = item;
      if (type === 'panel' || type === 'spacer') {
        content.panels[name] = createPanel(item);
        // A spacer is listed among the panels but doesn't become a parent: the fields after it
        // stay in the panel before it.
        if (type === 'panel') parentPanel = name;
        continue;
      }
      // All definitions are passed on, not just the container's, so a value formula may depend on
      // fields of other containers.
      content.fields[name] = {
        titleKey: title,
        order: sequence,
        parentPanel,
        ...createField(item, definitions, themeColors),
      } as FormField;
      // Compared with null so that 0, false and an empty text remain valid defaults.
      if (defaultValue != null) content.defaults[name] = defaultValue;
    }
  }
  return content;
}

/**
 * Read only when a separator is built, by which time the module has been loaded, so it can stand
 * below its use. All separators share this one object.
 */
const SEPARATOR_STYLE = { width: '60%', alignSelf: 'center', marginVertical: 5 };
