/*
 * Two pure choices made from a field's settings: which widget draws it and which keyboard the
 * phone opens for it. The widget checks run in order and the first match wins, so a wish that
 * doesn't suit the type, such as 'star' on a text, falls through to a later check or to 'default'.
 */
import type { KeyboardTypeOptions } from 'react-native';
import type { FormField } from './FormConfig';

type FormWidget =
  | 'custom'
  | 'file'
  | 'signature'
  | 'label'
  | 'checkbox'
  | 'star'
  | 'increment'
  | 'date'
  | 'password'
  | 'HTML'
  | 'default';

/** What draws the field: the widget that it asks for, where that suits its type. */
export function getWidget({ widget, type, customComponent }: FormField): FormWidget {
  if (widget === 'custom' && customComponent) return 'custom';
  if (widget === 'file' || widget === 'signature') return widget;
  if (widget === 'label' && type === 'string') return 'label';
  if (type === 'boolean') return 'checkbox';
  if (widget === 'star' && type === 'number') return 'star';
  // Has to come after 'star': a number that asks for stars would otherwise end here.
  if (widget === 'increment' || type === 'number') return 'increment';
  if (type === 'date' || type === 'datetime' || type === 'time') return 'date';
  if ((widget === 'password' || widget === 'HTML') && type === 'string') return widget;
  return 'default';
}

export function getKeyboardType({ type, validationOptions }: FormField): KeyboardTypeOptions {
  switch (type) {
    case 'number':
      return validationOptions && 'integer' in validationOptions ? 'number-pad' : 'decimal-pad';
    case 'phone':
      return 'phone-pad';
    case 'email':
      return 'email-address';
    default:
      return 'default';
  }
}
