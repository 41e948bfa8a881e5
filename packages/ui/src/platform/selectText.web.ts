import type { TextInputInstance } from 'react-native';

/** The browser sets the caret after the focus event: selecting at once would be undone. */
export const selectText = (input: TextInputInstance | null, _text: string) => {
  const element = input as unknown as HTMLInputElement | null;
  setTimeout(() => {
    if (element != null && document.activeElement === element) element.select();
  }, 0);
};
