import { createContext, useContext } from 'react';
import type { Translator } from '../utils/texts';

/** What screen readers say for controls that show an icon alone, with the keys of their texts. */
const LABEL_KEYS = {
  Add: 'Base_Add',
  Bold: 'Base_Editor_Bold',
  'Bulleted list': 'Base_Editor_BulletedList',
  'Check list': 'Base_Editor_CheckList',
  Cancel: 'Base_Cancel',
  Clear: 'Base_Clear',
  Close: 'Base_Close',
  Confirm: 'Base_Confirm',
  Copy: 'Base_Copy',
  Delete: 'Base_Delete',
  Edit: 'Base_Edit',
  Filters: 'Base_Filters',
  Italic: 'Base_Editor_Italic',
  Less: 'Base_Less',
  Link: 'Base_Editor_Link',
  'More actions': 'Base_MoreActions',
  'Numbered list': 'Base_Editor_NumberedList',
  Redo: 'Base_Editor_Redo',
  Scan: 'Base_Scan',
  Search: 'Base_Search',
  Send: 'Base_Send',
  Strikethrough: 'Base_Editor_Strikethrough',
  'Text editor': 'Base_Editor',
  Underline: 'Base_Editor_Underline',
  Undo: 'Base_Editor_Undo',
} as const;

export type Label = keyof typeof LABEL_KEYS;

const ICON_LABELS: Record<string, Label> = {
  'check-lg': 'Confirm',
  copy: 'Copy',
  'dash-lg': 'Less',
  'pencil-fill': 'Edit',
  'plus-lg': 'Add',
  'qr-code-scan': 'Scan',
  search: 'Search',
  'send-fill': 'Send',
  'three-dots-vertical': 'More actions',
  'trash-fill': 'Delete',
  'x-lg': 'Clear',
};

export type Labels = {
  getLabel: (label: Label) => string;
  /** For a button that shows this icon alone, unless its caller names it. */
  getIconLabel: (iconName: string) => string;
};

/** The English labels stand where the app gives no translator, or the translator has no text. */
export function createLabels(translator?: Translator): Labels {
  const getLabel = (label: Label) => {
    const key = LABEL_KEYS[label];
    const text = translator?.(key) ?? key;
    return text === key ? label : text;
  };
  return {
    getLabel,
    getIconLabel: (iconName) =>
      iconName in ICON_LABELS
        ? getLabel(ICON_LABELS[iconName]!)
        : iconName.replace(/-(fill|lg)$/, '').replaceAll('-', ' '),
  };
}

export const LabelContext = createContext(createLabels());

export const useLabels = (): Labels => useContext(LabelContext);
