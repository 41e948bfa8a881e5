/*
 * The server address field with a scan icon at its right; `onSelection` passes through with the
 * other props, and the fixed settings override the caller's.
 */
import { SessionTextInput, type SessionTextInputProps } from '../forms/SessionTextInput';
import { ScanIcon, type ScannableProps } from './ScanIcon';

export const UrlInput = ({
  onScanPress,
  scanIconColor,
  ...props
}: SessionTextInputProps & ScannableProps) => (
  <SessionTextInput
    {...props}
    iconName="link-45deg"
    placeholder="Base_Connection_Url"
    showReadOnlyAsLabel
    rightIcon={<ScanIcon key="scan" onScanPress={onScanPress} scanIconColor={scanIconColor} />}
  />
);
