import { Keyboard } from 'react-native';

const openEditors = new Set<() => void>();

/** Names what takes the focus from an editor while it has it; the answer ends that. */
export function followKeyboard(leaveEditor: () => void): () => void {
  openEditors.add(leaveEditor);
  return () => {
    openEditors.delete(leaveEditor);
  };
}

/** Closes the keyboard of whatever the user writes in. The platform knows its own fields only. */
export function closeKeyboard(): void {
  Keyboard.dismiss();
  for (const leaveEditor of [...openEditors]) {
    leaveEditor();
  }
}
