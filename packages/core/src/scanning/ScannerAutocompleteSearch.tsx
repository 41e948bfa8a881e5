import { AutoCompleteSearch, type AutoCompleteSearchProps, useThemeColor } from '@yav/ui';
import { useEffect, useRef, useState } from 'react';
import { showDeviceToast } from '../device/showDeviceToast';
import { useEffectInFront } from '../screens/useEffectInFront';
import { watchSession } from '../server/openSession';
import { useTranslator } from '../translations/useTranslator';
import type { CaptureKey } from './CaptureKey';
import { useBorrowedScanner } from './useBorrowedScanner';
import { useIsScannerArmed } from './useIsScannerArmed';
import { useScanActivator } from './useScanActivator';
import { useScannerDeviceActivator } from './useScannerDeviceActivator';
import { useTakenScan } from './useTakenScan';

type ScannerAutocompleteSearchProps<T> = Omit<
  AutoCompleteSearchProps<T>,
  'translator' | 'onSelection' | 'onScanPress' | 'scanIconColor' | 'onKeepRecord'
> & {
  scanKeySearch: CaptureKey;
  /** Hardware scans go to this field whenever its screen comes to the front. */
  isFocus?: boolean;
  /** The text to search for in place of a scanned code; rejects where nobody could tell it. */
  readScan?: (code: string) => Promise<string>;
};

/** A record search that also takes scanned codes: they are searched like typed text. */
export function ScannerAutocompleteSearch<T extends object>({
  value,
  onChangeValue,
  scanKeySearch,
  isFocus = false,
  readScan,
  ...searchProps
}: ScannerAutocompleteSearchProps<T>) {
  const colors = useThemeColor();
  const { t } = useTranslator();
  const [currentValue, setCurrentValue] = useState(value);
  const rescannedText = useRef<string | null>(null);
  const newestScan = useRef<string | null>(null);
  const { enable: scan } = useScanActivator(scanKeySearch);
  const { enable: armScanner } = useScannerDeviceActivator(scanKeySearch);
  const isArmed = useIsScannerArmed(scanKeySearch);
  const { borrow, giveBack } = useBorrowedScanner(scanKeySearch);

  useEffect(() => setCurrentValue(value), [value]);

  useTakenScan(searchProps.readonly ? undefined : scanKeySearch, async (code) => {
    newestScan.current = code;
    const isSameSession = watchSession();
    const text = readScan ? await readScan(code).catch(() => null) : code;
    if (newestScan.current !== code || !isSameSession()) return;
    if (text === null) return showDeviceToast('error', t('Base_Scan'), t('Base_LoadFailed'));
    // The field follows changes of its value only, and the user may have typed over the last scan.
    const isRescan = text === currentValue;
    rescannedText.current = isRescan ? text : null;
    setCurrentValue(isRescan ? null : text);
  });
  useEffect(() => {
    if (currentValue == null && rescannedText.current) {
      setCurrentValue(rescannedText.current);
      rescannedText.current = null;
    }
  }, [currentValue]);

  const keepRecord = (record: T, isFound: boolean) => {
    setCurrentValue(record);
    // The list holds what the code has found; a tap on the field offers the others.
    searchProps.fetchData?.({ page: 0, searchValue: null });
    if (!isFound && typeof currentValue === 'string') {
      const values = { code: currentValue, record: searchProps.displayValue(record) };
      showDeviceToast('error', t('Base_Scan'), t('Base_ScanNotFound', values));
    }
    // After another choice the screen hands the next field the scanner; here it sees none.
    if (isFound && !isFocus) giveBack();
  };

  // A screen that the user returns to arms again: the one left behind may have armed a field of its
  // own.
  useEffectInFront(() => {
    if (isFocus) armScanner();
  }, [isFocus, armScanner]);

  return (
    <AutoCompleteSearch<T>
      {...searchProps}
      value={currentValue}
      onChangeValue={(record) => {
        // A bar that filters a list, or is emptied by each choice, holds no record.
        setCurrentValue(searchProps.oneFilter || searchProps.changeScreenAfter ? null : record);
        onChangeValue?.(record);
      }}
      onKeepRecord={keepRecord}
      translator={t}
      onSelection={() => borrow(armScanner)}
      onScanPress={() => borrow(scan)}
      scanIconColor={(isArmed ? colors.primaryColor : colors.secondaryColor_dark).background}
    />
  );
}
