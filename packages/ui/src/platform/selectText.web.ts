import type { TextInputInstance } from 'react-native';

/**
 * Selects at once, for who types at once, and again after the focus event: a press sets the caret
 * only then. What was typed in between stays.
 */
export const selectText = (input: TextInputInstance | null, _text: string) => {
  const element = input as unknown as HTMLInputElement | null;
  const textBefore = element?.value;
  element?.select();
  setTimeout(() => {
    if (element == null || element.value !== textBefore) return;
    if (document.activeElement === element) element.select();
  }, 0);
};
