import { RecordChoice, type ServerRecord } from '@yav/core';
import type { AnswerInputProps } from './AnswerInputProps';

export const QuestionList = ({ objectState, ...choice }: AnswerInputProps<ServerRecord>) => (
  <RecordChoice
    {...choice}
    accessibilityLabel={objectState?.title ?? undefined}
    records={objectState?.answerValueList ?? []}
  />
);
