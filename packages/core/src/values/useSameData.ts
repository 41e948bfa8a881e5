import { useMemo } from 'react';

/** Plain data built anew at each drawing: gives the same object for as long as it says the same. */
export function useSameData<Data>(data: Data): Data {
  const text = JSON.stringify(data);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text stands for the data.
  return useMemo(() => data, [text]);
}
