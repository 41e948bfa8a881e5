import { clipboardProvider } from '@yav/core';

/** What a press on a card in copy form does. */
export const copyName = (record?: { name?: string | null } | null) =>
  void clipboardProvider.copyToClipboard(record?.name ?? '');
