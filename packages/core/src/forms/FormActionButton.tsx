import { Button } from '@yav/ui';
import { cloneElement } from 'react';
import type { ConfiguredFormAction } from './getActionConfig';

type FormActionButtonProps = {
  action: ConfiguredFormAction;
  disabled: boolean;
  /** Whether the record holds changes now; for a button of the action's own that leads elsewhere. */
  hasEdits: () => boolean;
  onPress: () => void;
};

/** An action below the form. */
export function FormActionButton({ action, disabled, hasEdits, onPress }: FormActionButtonProps) {
  const { customComponent, title, iconName, color } = action;
  return customComponent ? (
    cloneElement(customComponent, { onPress, disabled, hasEdits })
  ) : (
    <Button title={title} iconName={iconName} color={color} disabled={disabled} onPress={onPress} />
  );
}
