import { useMemo, useSyncExternalStore } from 'react';
import { processProvider } from './processProvider';
import { processStorage } from './processStorage';

function subscribeToRunning(onChange: () => void) {
  processProvider.subscribeNRProcess(onChange);
  return () => processProvider.unsubscribeNRProcess(onChange);
}

function subscribeToStorage(onChange: () => void) {
  processStorage.register(onChange);
  return () => processStorage.unregister(onChange);
}

const getNumberRunning = () => processProvider.getNumberRunningProcess();
const getNumberUnread = () => processStorage.getNumberUnreadProcess();
const getProcessList = () => processStorage.getProcessList();

export function useLoaderListener() {
  const numberRunningProcesses = useSyncExternalStore(subscribeToRunning, getNumberRunning);
  const numberUnreadProcess = useSyncExternalStore(subscribeToStorage, getNumberUnread);
  const processList = useSyncExternalStore(subscribeToStorage, getProcessList);

  return useMemo(
    () => ({ numberRunningProcesses, numberUnreadProcess, processList }),
    [numberRunningProcesses, numberUnreadProcess, processList],
  );
}
