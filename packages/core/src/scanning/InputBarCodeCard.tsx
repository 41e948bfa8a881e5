import { checkNullString, Icon, IconInput, Text, useThemeColor } from '@yav/ui';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useEffectInFront } from '../screens/useEffectInFront';
import { useTranslator } from '../translations/useTranslator';
import type { CaptureKey } from './CaptureKey';
import { useIsScannerArmed } from './useIsScannerArmed';
import { useScanActivator } from './useScanActivator';
import { useScannerDeviceActivator } from './useScannerDeviceActivator';
import { useTakenScan } from './useTakenScan';

type InputBarCodeCardProps = {
  title?: string;
  placeholder?: string;
  /** What the reset icon brings back; the field follows it. */
  defaultValue?: string | null;
  /** The text itself, where the caller keeps it: nothing then takes away what was typed. */
  value?: string | null;
  readonly?: boolean;
  required?: boolean;
  onChange?: (text: string | null | undefined) => void;
  scanKeySearch: CaptureKey;
  /** Hardware scans go to this field whenever its screen comes to the front. */
  isFocus?: boolean;
  style?: StyleProp<ViewStyle>;
};

const ICON_SIZE = 22;

/** A text that is typed or scanned. */
export function InputBarCodeCard({
  title,
  placeholder,
  defaultValue,
  value,
  readonly = false,
  required = false,
  onChange,
  scanKeySearch,
  isFocus = false,
  style,
}: InputBarCodeCardProps) {
  const colors = useThemeColor();
  const { t } = useTranslator();
  const [ownText, setText] = useState(defaultValue);
  const text = value === undefined ? ownText : value;
  const { enable: scan } = useScanActivator(scanKeySearch);
  const { enable: armScanner } = useScannerDeviceActivator(scanKeySearch);
  const isArmed = useIsScannerArmed(scanKeySearch) && !readonly;

  const changeText = (newText?: string | null) => {
    setText(newText);
    onChange?.(newText);
  };

  useEffect(() => setText(defaultValue), [defaultValue]);
  useEffectInFront(() => {
    if (isFocus) armScanner();
  }, [isFocus, armScanner]);
  useTakenScan(readonly ? undefined : scanKeySearch, changeText);

  const isMissing = required && checkNullString(text);
  return (
    <View style={[styles.container, style]}>
      {checkNullString(title) ? null : <Text style={styles.title}>{title}</Text>}
      <IconInput
        value={text}
        placeholder={placeholder}
        readOnly={readonly}
        required={required}
        onChange={changeText}
        onSelection={armScanner}
        style={[styles.input, isMissing && { borderColor: colors.errorColor.background }]}
        rightIconsList={[
          <Icon
            key="reset"
            name="arrow-counterclockwise"
            accessibilityLabel={t('Base_FormAction_Reset')}
            size={ICON_SIZE}
            color={colors.secondaryColor_dark.background}
            visible={(text ?? '') !== (defaultValue ?? '')}
            touchable={!readonly}
            onPress={() => changeText(defaultValue)}
            style={styles.icon}
          />,
          <Icon
            key="scan"
            name="qr-code-scan"
            accessibilityLabel={t('Base_Scan')}
            size={ICON_SIZE}
            color={(isArmed ? colors.primaryColor : colors.secondaryColor_dark).background}
            touchable={!readonly}
            onPress={scan}
            style={styles.icon}
          />,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center', marginVertical: 4 },
  title: { marginLeft: 8 },
  input: { width: '100%' },
  icon: { marginLeft: 16 },
});
