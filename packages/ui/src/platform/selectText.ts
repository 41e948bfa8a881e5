import type { TextInputInstance } from 'react-native';

/** Selects the whole text of the field, so that typing replaces it. */
export const selectText = (input: TextInputInstance | null, text: string) =>
  input?.setSelection(0, text.length);
