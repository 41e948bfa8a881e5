/*
 * Copies text to the clipboard and reads it back, and tells the user of failures by toast. Neither
 * method rejects when the platform call fails, so a caller learns nothing of it from the promise
 * of `copyToClipboard`.
 */
import { readClipboard, writeClipboard } from '../platform/clipboard';
import { showDeviceToast } from './showDeviceToast';

class ClipboardProvider {
  async copyToClipboard(text: string): Promise<void> {
    try {
      await writeClipboard(text);
      showDeviceToast('success', 'Success', `${text} successfully copied to clipboard.`);
    } catch (failure) {
      showDeviceToast(
        'error',
        'Could not copy element',
        `Error while coping element to clipboard: ${failure}.`,
      );
    }
  }

  async fetchCopiedText(): Promise<string> {
    try {
      // The `await` matters: if the promise were returned as it is, a rejection would bypass the
      // `catch` below and no toast would appear.
      return await readClipboard();
    } catch (failure) {
      showDeviceToast('error', 'Error', `Error while fetching copied text: ${failure}.`);
      return '';
    }
  }
}

export const clipboardProvider = new ClipboardProvider();
