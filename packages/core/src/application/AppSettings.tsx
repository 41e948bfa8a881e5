import { useConfig } from '@yav/ui';
import { useEffect } from 'react';
import { useEffectOnline } from '../server/onlineSlice';
import { useSelector } from '../store/useSelector';

function useDecimalDigits() {
  const { setNbDecimalDigitForQty, setNbDecimalDigitForUnitPrice } = useConfig();
  const base = useSelector((state) => state.appConfig.base);

  useEffect(() => {
    if (base?.nbDecimalDigitForQty != null) setNbDecimalDigitForQty(base.nbDecimalDigitForQty);
    if (base?.nbDecimalDigitForUnitPrice != null) {
      setNbDecimalDigitForUnitPrice(base.nbDecimalDigitForUnitPrice);
    }
  }, [base, setNbDecimalDigitForQty, setNbDecimalDigitForUnitPrice]);
}

/**
 * Takes up the settings that hold for the whole app, whenever they arrive. Outside the menus: one
 * that the user has left no longer hears of them.
 */
export function AppSettings() {
  useDecimalDigits();
  useEffectOnline();

  return null;
}
