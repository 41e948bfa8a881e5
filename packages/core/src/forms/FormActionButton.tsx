import { Button } from '@yav/ui';
import { cloneElement } from 'react';
import type { ConfiguredFormAction } from './getActionConfig';

type FormActionButtonProps = {
  action: ConfiguredFormAction;
  disabled: boolean;
  onPress: () => void;
};

/** An action below the form. */
export function FormActionButton({ action, disabled, onPress }: FormActionButtonProps) {
  const { customComponent, title, iconName, color } = action;
  return customComponent ? (
    cloneElement(customComponent, { onPress, disabled })
  ) : (
    <Button title={title} iconName={iconName} color={color} disabled={disabled} onPress={onPress} />
  );
}
