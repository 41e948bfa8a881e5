import { useReturnEffect } from './useReturnEffect';

/** Who comes back to what couldn't be read without a network needn't ask for it again. */
export const useRetryOnReturn = (hasFailed: boolean, retry: () => unknown) =>
  useReturnEffect(() => {
    if (hasFailed) retry();
  });
