import { FormScreen, getTypes, type ScreenProps } from '@yav/core';
import { InterventionHeader } from '../details/InterventionHeader';
import type { QuestionRecord } from './QuestionRecord';
import { QuestionSummary } from './QuestionSummary';
import { questionReducer, updateQuestion } from './questionSlice';

export function InterventionQuestionFormScreen({
  route,
}: ScreenProps<'InterventionQuestionFormScreen'>) {
  const { questionId, rangeId, intervention } = route.params;
  return (
    <FormScreen<QuestionRecord>
      formKey="intervention_interventionQuestion"
      place={questionReducer.places.question}
      id={questionId}
      header={
        <>
          <InterventionHeader intervention={intervention} />
          <QuestionSummary questionId={questionId} />
        </>
      }
      actions={[
        {
          key: 'save-interventionQuestion',
          type: 'update',
          hideIf: ({ objectState }) =>
            objectState.answerTypeSelect ===
            getTypes().InterventionQuestion.answerTypeSelect.Indication,
          write: (question) =>
            updateQuestion({ question, interventionId: intervention.id, rangeId }),
        },
      ]}
    />
  );
}
