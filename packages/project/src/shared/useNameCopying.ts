import { clipboardProvider } from '@yav/core';

const openRecord = ({ name }: { name?: string | null }) => {
  clipboardProvider.copyToClipboard(name ?? '');
};

/** For a list whose cards copy the name of their record, in place of opening it. */
export const useNameCopying = () => ({ openRecord });
