/*
 * Joins three external values into one object that stays the same until one of them changes. The
 * running count comes from processProvider, the unread count and the list from processStorage,
 * whose functions are arrow fields and need no binding.
 */
import { useMemo, useSyncExternalStore } from 'react';
import { processProvider } from './processProvider';
import { processStorage } from './processStorage';

export function useLoaderListener() {
  const numberRunningProcesses = useSyncExternalStore(
    processProvider.subscribeNRProcess,
    processProvider.getNumberRunningProcess,
  );
  const numberUnreadProcess = useSyncExternalStore(
    processStorage.register,
    processStorage.getNumberUnreadProcess,
  );
  const processList = useSyncExternalStore(processStorage.register, processStorage.getProcessList);

  return useMemo(
    () => ({ numberRunningProcesses, numberUnreadProcess, processList }),
    [numberRunningProcesses, numberUnreadProcess, processList],
  );
}
