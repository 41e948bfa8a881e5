/*
 * The optional name field; its own settings follow the caller's props and win over them.
 */
import { SessionTextInput, type SessionTextInputProps } from '../forms/SessionTextInput';

export const SessionNameInput = (props: SessionTextInputProps) => (
  <SessionTextInput
    {...props}
    iconName="tag-fill"
    placeholder="Base_Connection_SessionName"
    required={false}
  />
);
