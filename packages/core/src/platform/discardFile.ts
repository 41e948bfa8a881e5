import type { File } from 'expo-file-system';

/** Deletes a file that has served; if that fails, what was done with the file still counts. */
export function discardFile(file: File): void {
  try {
    if (file.exists) file.delete();
  } catch (failure) {
    console.warn(failure);
  }
}
