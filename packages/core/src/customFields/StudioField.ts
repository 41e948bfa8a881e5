export type StudioSelectionItem = { title: string; value: any; order?: number };

/** A custom field that an administrator has added to a model with the server's studio. */
export type StudioField = {
  /** Its name within its container, and its key in the form. */
  name: string;
  title?: string;
  /** "panel", "spacer", "label", "separator", "button" or the type of a value. */
  type: string;
  widget?: string | null;
  /** The record's field that keeps the value, together with others, as a JSON text. */
  modelField?: string | null;
  sequence?: number;
  required?: boolean;
  readonly?: boolean;
  hidden?: boolean;
  requiredIf?: string | null;
  readonlyIf?: string | null;
  showIf?: string | null;
  hideIf?: string | null;
  valueExpr?: string | null;
  defaultValue?: any;
  help?: string | null;
  /** JSON text. */
  widgetAttrs?: string | null;
  isSelectionField?: boolean;
  selectionList?: StudioSelectionItem[] | null;
  /** Class name of the records that it links to. */
  targetModel?: string | null;
  scale?: number | null;
  /** Only users with one of them see the field; nobody is kept out by an empty list. */
  roles?: { id: number }[] | null;
  /** The field shows only for records whose reference of this name has the id `contextFieldValue`. */
  contextField?: string | null;
  contextFieldValue?: string | number | null;
  /** The server action that a button runs. */
  onClick?: string | null;
  uniqueModel?: string | null;
  domain?: string | null;
};
