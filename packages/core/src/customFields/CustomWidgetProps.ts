import type { StyleProp, ViewStyle } from 'react-native';

/** What the form gives every widget of a custom field. */
export type CustomWidgetProps<Value> = {
  style?: StyleProp<ViewStyle>;
  title?: string;
  defaultValue?: Value | null;
  onChange: (value: Value | null) => void;
  required?: boolean;
  readonly?: boolean;
  /** The values of the whole form. */
  objectState?: Record<string, any>;
};
