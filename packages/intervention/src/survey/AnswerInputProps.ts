import type { StyleProp, ViewStyle } from 'react-native';
import type { QuestionRecord } from './QuestionRecord';

/** What the form hands to the input of an answer. */
export type AnswerInputProps<Value> = {
  defaultValue?: Value | null;
  onChange?: (value: Value) => void;
  readonly?: boolean;
  required?: boolean;
  /** The question. */
  objectState?: Partial<QuestionRecord>;
  style?: StyleProp<ViewStyle>;
};
