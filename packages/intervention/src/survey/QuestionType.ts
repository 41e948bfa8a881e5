import { getTypes } from '@yav/core';
import type { QuestionRecord } from './QuestionRecord';

const isMet = (question: QuestionRecord, condition?: QuestionRecord | null) => {
  const answerId = condition?.listAnswer?.id;
  return (
    answerId != null &&
    question.conditionalAnswerValueSet?.some(({ id }) => id === answerId) === true
  );
};

export const QuestionType = {
  /**
   * How a question stands: a value of the selection `InterventionQuestion` statusSelect. `condition`
   * is the question on whose answer it depends.
   */
  getStatus(question: QuestionRecord, condition?: QuestionRecord | null): number {
    const { Answered, Hidden, Conditional, Required, Default, Info } =
      getTypes().InterventionQuestion.statusSelect;
    if (question.isAnswered) return Answered;
    if (question.isConditional && !isMet(question, condition)) return Hidden;
    if (question.isRequired) return Required;
    if (question.isConditional) return Conditional;
    return question.indicationText ? Info : Default;
  },
} as const;
