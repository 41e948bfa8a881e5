/*
 * The user name field, which offers scanning unless `showScanIcon` is false. Without the icon,
 * selecting the field does not arm the scanner either, so the address field can be the one place
 * for it.
 */
import { SessionTextInput, type SessionTextInputProps } from '../forms/SessionTextInput';
import { ScanIcon, type ScannableProps } from './ScanIcon';

type UsernameInputProps = Omit<SessionTextInputProps, 'hidden'> &
  ScannableProps & { showScanIcon?: boolean };

export const UsernameInput = ({
  showScanIcon = true,
  onScanPress,
  scanIconColor,
  onSelection,
  ...props
}: UsernameInputProps) => (
  <SessionTextInput
    {...props}
    iconName="person-fill"
    placeholder="Base_Connection_Username"
    showReadOnlyAsLabel
    onSelection={showScanIcon ? onSelection : undefined}
    rightIcon={
      showScanIcon && (
        <ScanIcon key="scan" onScanPress={onScanPress} scanIconColor={scanIconColor} />
      )
    }
  />
);
