import { useSelector, useTypes } from '@yav/core';
import type { QuestionRecord } from './QuestionRecord';
import { QuestionType } from './QuestionType';

/** How a question stands beside the loaded ones: one of them may decide whether it is asked. */
export function useQuestionStatus(question: QuestionRecord): number {
  useTypes();
  const conditionId = question.conditionalInterventionQuestion?.id;
  const condition = useSelector((state) =>
    state.intervention_question.questionlist.find(({ id }) => id === conditionId),
  );
  return QuestionType.getStatus(question, condition);
}
