import { getStringAsync, setStringAsync } from 'expo-clipboard';

export async function writeClipboard(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('The clipboard is not available');
}

export const readClipboard = (): Promise<string> => getStringAsync();
