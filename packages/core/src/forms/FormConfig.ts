import type { ComponentType } from 'react';
import type { StoreState } from '../store/StoreState';
import type { Dispatch } from '../store/useDispatch';
import type { TextKey } from '../translations/TextTable';

export type FormRuleContext = { objectState: any; storeState: StoreState };
export type FormRule = (context: FormRuleContext) => boolean;

export type FormFieldType =
  | 'string'
  | 'number'
  | 'boolean'
  | 'date'
  | 'datetime'
  | 'time'
  | 'object'
  | 'array'
  | 'email'
  | 'url'
  | 'phone';

export type FormFieldDependency = (context: {
  newValue: any;
  oldValue: any;
  storeState: StoreState;
  objectState: any;
  dispatch: Dispatch;
}) => any;

export type FormField = {
  titleKey?: TextKey;
  /** Of a help text. */
  helperKey?: TextKey;
  type: FormFieldType;
  /** "custom", "file", "signature", "label", "star", "increment", "password" or "HTML"; else the type decides. */
  widget?: string;
  /** What the widget "custom" draws. */
  customComponent?: ComponentType<any>;
  /** Further props of the widget, laid over those that the form works out. */
  options?: Record<string, any>;
  required?: boolean;
  requiredIf?: FormRule;
  readonly?: boolean;
  readonlyIf?: FormRule;
  hideIf?: FormRule;
  /** By the key of another field: this field's new value when that one changes. */
  dependsOn?: Record<string, FormFieldDependency>;
  parentPanel?: string;
  order?: number;
  validationOptions?: Record<string, { value?: any; customErrorKey?: string }>;
};

export type FormPanel = {
  titleKey?: TextKey;
  direction?: 'row' | 'column';
  /** Width in twelfths. */
  colSpan?: number;
  parent?: string;
  isCollapsible?: boolean;
  order?: number;
};

export type FormConfig = {
  /** The server model whose rights apply and that the form's record is written to. */
  modelName?: string;
  readonlyIf?: FormRule;
  panels?: Record<string, FormPanel>;
  /** The key of a field is the record's property that it edits. */
  fields: Record<string, FormField>;
};

/** A field as the form draws it: with its key and without gaps in what decides its place and rules. */
export type FormContentField = FormField & {
  key: string;
  order: number;
  hideIf: FormRule;
  requiredIf: FormRule;
  readonlyIf: FormRule;
};

export type FormContentPanel = FormPanel & {
  key: string;
  order: number;
  content?: FormContentItem[];
};

export type FormContentItem = FormContentField | FormContentPanel;

/** A function makes the form when it is first opened: its pickers are not loaded before. */
export type FormSource = FormConfig | (() => FormConfig);

/** From form key to form. */
export type FormsRegister = Record<string, FormSource>;
