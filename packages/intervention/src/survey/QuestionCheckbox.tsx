import { Checkbox } from '@yav/ui';
import type { AnswerInputProps } from './AnswerInputProps';

const ignore = () => {};

export const QuestionCheckbox = ({
  defaultValue,
  onChange = ignore,
  objectState,
  style,
}: AnswerInputProps<boolean>) => (
  <Checkbox
    title={objectState?.checkboxName ?? ''}
    isDefaultChecked={defaultValue === true}
    onChange={onChange}
    style={style}
  />
);
