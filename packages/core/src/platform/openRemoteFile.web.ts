import type { RemoteFile } from './openRemoteFile';
import { PAGE_START_LENGTH, refusePage } from './refusePage';

const LONGEST_HANDOVER_MS = 60_000;

/** Hands the file to the browser's downloads: shown in a tab, a page could act as the app. */
export async function openRemoteFile({ url, fileName, isWanted }: RemoteFile): Promise<void> {
  const response = await fetch(url, { credentials: 'include' });
  if (!response.ok) throw new Error(`The server answered ${response.status}`);

  const content = await response.blob();
  refusePage(new Uint8Array(await content.slice(0, PAGE_START_LENGTH).arrayBuffer()), fileName);
  if (!isWanted()) return;

  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  link.download = fileName;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), LONGEST_HANDOVER_MS);
}
