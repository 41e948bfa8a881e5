/*
 * Shows the fields of a session, fills them by typing or by a scan, and hands the values to the
 * owner once they are complete. The values live in `useSessionValues`; each field sends its own
 * change there and gets the merged result back. The mode decides through `SESSION_MODES` which
 * fields appear and what the button says. Scans arrive through a key made from the mode, and the
 * owner can hide the form while the camera is open without ending its wait for a code. Address
 * tests go to the store and leave their outcome in the auth state.
 */
import { Button, useThemeColor, WarningCard } from '@yav/ui';
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { PasswordInput } from '../forms/PasswordInput';
import { deviceManufacturer } from '../platform/deviceManufacturer';
import { useIsScannerArmed } from '../scanning/useIsScannerArmed';
import { useScanActivator } from '../scanning/useScanActivator';
import { useScannerDeviceActivator } from '../scanning/useScannerDeviceActivator';
import { useTakenScan } from '../scanning/useTakenScan';
import { useDispatch } from '../store/useDispatch';
import { useTranslator } from '../translations/useTranslator';
import { checkNullString } from '../values/texts';
import { isUrlValid } from './authSlice';
import { DefaultCheckbox } from './DefaultCheckbox';
import { readScannedSession } from './readScannedSession';
import type { Session } from './Session';
import { SessionNameInput } from './SessionNameInput';
import { SESSION_MODES, type SessionInputValues, type SessionMode } from './sessionModes';
import { UrlInput } from './UrlInput';
import { UsernameInput } from './UsernameInput';
import { isNameTaken, useSessionValues } from './useSessionValues';

export type SessionInputsProps = {
  /**
   * The sessions whose names are compared with the typed one.
   */
  sessionList?: Session[];
  session?: SessionInputValues | null;
  /**
   * Without the address field, the scan icon moves to the user name, so a scan can still be
   * started.
   */
  showUrlInput?: boolean;
  loading?: boolean;
  mode: SessionMode;
  /** Lets the owner make way for the camera, and return with what it read. */
  showPopup?: (isShown: boolean) => void;
  onValidation: (values: SessionInputValues) => void;
  /** Shows nothing, but goes on taking scans. */
  hidden?: boolean;
  /** Takes the values that a form opened after the scan is to show. */
  saveBeforeScan?: (values: SessionInputValues) => void;
};

/**
 * The starter, the armed state and the receiver of a scan must share one key, or the code would
 * not come back to this form. For 'edition' it is "urlUsername_edition_inputs".
 */
export const getScanKey = (mode: SessionMode) => `urlUsername_${mode}_inputs`;

/**
 * Tests the stored address at the first display and whenever it changes, and returns the same test
 * for the form to run when the user leaves the field. It depends on the address text, not on the
 * session object, so a new object with an equal address starts no second test.
 */
function useAddressTest(address?: string | null) {
  const dispatch = useDispatch();
  const test = (url?: string | null) => dispatch(isUrlValid({ url: url ?? '' }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another address is worth a test.
  useEffect(() => {
    test(address);
  }, [address]);
  return test;
}

/**
 * Connects the form to the camera and to the built-in scanner. The returned object is spread over
 * both the address and the user name field, since one code can fill the two.
 */
function useSessionScan(
  { mode, showPopup, saveBeforeScan }: SessionInputsProps,
  values: SessionInputValues,
  change: (changes: SessionInputValues) => void,
) {
  const { primaryColor } = useThemeColor();
  const scanKey = getScanKey(mode);
  const { enable: startScan } = useScanActivator(scanKey);
  const { enable: armScanner } = useScannerDeviceActivator(scanKey);
  const isArmed = useIsScannerArmed(scanKey);

  useTakenScan(scanKey, (text) => {
    // In 'connection' mode these fields are read-only, so a code changes nothing, but the form
    // still returns.
    const scanned = mode === 'connection' ? {} : readScannedSession(text);
    // This shows at the next render. `values` still holds the fields from before the scan, so the
    // scanned ones are merged in again for the owner.
    change(scanned);
    // The pop-up that returns has a new form: it starts from what the owner was given last.
    saveBeforeScan?.({ ...values, ...scanned });
    showPopup?.(true);
  });

  const handleScanPress = () => {
    // Making way can remove this form together with its values, so the owner gets them before
    // that.
    saveBeforeScan?.(values);
    // Devices of this manufacturer keep the form in view during the scan; on others it makes way
    // for the camera.
    if (deviceManufacturer !== 'Zebra Technologies') showPopup?.(false);
    startScan();
  };

  return {
    onScanPress: handleScanPress,
    onSelection: armScanner,
    scanIconColor: isArmed ? primaryColor.background : undefined,
  };
}

/**
 * A name may be missing in 'unique' mode, and a password counts where the mode asks for one. In
 * 'unique' mode, the address 'erp.example' with the user 'ann' and no password is therefore
 * incomplete.
 */
function isIncomplete(values: SessionInputValues, mode: SessionMode) {
  const { hasPassword } = SESSION_MODES[mode];
  return (
    (mode !== 'unique' && checkNullString(values.name)) ||
    checkNullString(values.url) ||
    checkNullString(values.username) ||
    (hasPassword && checkNullString(values.password))
  );
}

/** The one form for connecting to a server and for keeping its address. */
export function SessionInputs(props: SessionInputsProps) {
  const { sessionList, session, showUrlInput, loading = false, mode, onValidation } = props;
  const I18n = useTranslator();
  // `loading` is passed on because the end of a failed login puts the session's own values back in
  // place of the typed ones.
  const { values, change } = useSessionValues(session, mode, loading);
  // Stays false until the disabled button is pressed, so an untouched form does not open with its
  // gaps marked.
  const [showRequiredFields, setShowRequiredFields] = useState(false);
  const testAddress = useAddressTest(session?.url);
  const scan = useSessionScan(props, values, change);
  // Must come after all the hooks: React needs the same ones at each render, and the hidden form
  // has to keep its scan receiver.
  if (props.hidden) return null;

  const rules = SESSION_MODES[mode];
  // A taken name also disables the button. The warning is left out while loading, the button's
  // place then being held by the spinner.
  const isTaken = isNameTaken(values, sessionList);
  const readOnly = mode === 'connection';

  return (
    <ScrollView
      style={mode === 'unique' ? styles.uniqueForm : styles.form}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      {isTaken && !loading && (
        <WarningCard
          errorMessage={I18n.t('Base_Connection_SessionNameAlreadyExist')}
          style={styles.warning}
        />
      )}
      <SessionNameInput
        value={values.name}
        onChange={(name) => change({ name })}
        hidden={!rules.hasName}
        showRequiredFields={showRequiredFields}
      />
      <UrlInput
        {...scan}
        value={values.url}
        onChange={(url) => change({ url })}
        onEndFocus={() => testAddress(values.url)}
        readOnly={readOnly}
        hidden={!showUrlInput}
        showRequiredFields={showRequiredFields}
      />
      <UsernameInput
        {...scan}
        value={values.username}
        onChange={(username) => change({ username })}
        readOnly={readOnly}
        showScanIcon={!showUrlInput}
        showRequiredFields={showRequiredFields}
      />
      <PasswordInput
        value={values.password}
        onChange={(password) => change({ password })}
        hidden={!rules.hasPassword}
        showRequiredFields={showRequiredFields}
      />
      <DefaultCheckbox
        value={values.isDefault}
        onChange={(isDefault) => change({ isDefault })}
        hidden={!rules.hasDefault}
        style={styles.checkbox}
      />
      {loading ? (
        <ActivityIndicator size="large" style={styles.button} />
      ) : (
        <Button
          title={I18n.t(rules.button)}
          disabled={isTaken || isIncomplete(values, mode)}
          onPress={() => onValidation(values)}
          onDisabledPress={() => setShowRequiredFields(true)}
          width="100%"
          style={styles.button}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%' },
  uniqueForm: { width: '90%', alignSelf: 'center' },
  content: { alignItems: 'center', paddingVertical: 4 },
  warning: { width: '100%', marginHorizontal: 0 },
  checkbox: { alignSelf: 'flex-start', minHeight: 44 },
  button: { minHeight: 48, marginTop: 8 },
});
