import { useRef } from 'react';
import { useStore } from 'react-redux';
import type { StoreState } from '../store/StoreState';
import { useDispatch } from '../store/useDispatch';
import { useScreenKey } from '../store/useScreenKey';
import type { CaptureKey } from './CaptureKey';
import { enableScan } from './scannerSlice';

/** For a field that the user hands the scanner: the field of its screen that had it can get it back. */
export function useBorrowedScanner(key: CaptureKey) {
  const dispatch = useDispatch();
  const store = useStore<StoreState>();
  const screenKey = useScreenKey();
  const lender = useRef<string | null>(null);

  return {
    borrow: (enable: () => void) => {
      const { scanner } = store.getState();
      if (scanner.scanKey !== key) {
        lender.current = scanner.screenKey === screenKey ? scanner.scanKey : null;
      }
      enable();
    },
    giveBack: () => {
      if (lender.current) dispatch(enableScan(lender.current, screenKey));
    },
  };
}
