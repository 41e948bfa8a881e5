/*
 * Shows an intervention's questions, narrowed to the selected range, below a header with the
 * intervention and the range navigation. The caller owns the selected range: it arrives as a prop,
 * feeds both the owner and the search, and changes only through onChangeRangeId. Opening a
 * question hands its id, the range and the intervention to the form screen.
 */
import { type RecordCardProps, RecordList, type RecordListTable, useNavigation } from '@yav/core';
import { memo, useMemo } from 'react';
import { InterventionHeader } from '../details/InterventionHeader';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { QuestionCard } from './QuestionCard';
import type { QuestionRecord } from './QuestionRecord';
import { questionReducer } from './questionSlice';
import { type RangeChoice, SurveyRangeNavigation } from './SurveyRangeNavigation';
import { useQuestionStatus } from './useQuestionStatus';

/** What the questions on the screen belong to. */
type ShownRange = { id: number; intervention: InterventionRecord; rangeId?: number | null };

/**
 * A component of its own because useQuestionStatus is a hook: it has to run once per row, never in
 * a loop over the questions.
 */
const QuestionRow = memo(
  ({ record: question, onOpen }: RecordCardProps<QuestionRecord, ShownRange>) => (
    <QuestionCard
      {...question}
      status={useQuestionStatus(question)}
      onPress={() => onOpen(question)}
    />
  ),
);

const QUESTIONS: RecordListTable<QuestionRecord, ShownRange> = {
  place: questionReducer.places.questionlist,
  Card: QuestionRow,
  useOpening: ({ intervention, rangeId }) => {
    const { navigate } = useNavigation();
    // Keeps openRecord the same function until navigate, the intervention or the range changes, so
    // that memoised rows can skip a render.
    return useMemo(
      () => ({
        openRecord: ({ id }: QuestionRecord) =>
          navigate('InterventionQuestionFormScreen', { questionId: id, rangeId, intervention }),
      }),
      [navigate, intervention, rangeId],
    );
  },
};

type SurveyViewProps = Omit<RangeChoice, 'interventionId'> & { intervention: InterventionRecord };

/** The questions of an intervention, range by range. */
export function SurveyView({ intervention, selectedRangeId, onChangeRangeId }: SurveyViewProps) {
  const { id } = intervention;
  // Rebuilt only when the intervention or the range changes. A literal in the JSX would be a new
  // owner at each render.
  const owner = useMemo<ShownRange>(
    () => ({ id, intervention, rangeId: selectedRangeId }),
    [id, intervention, selectedRangeId],
  );
  return (
    <RecordList
      table={QUESTIONS}
      owner={owner}
      search={{ interventionId: id, rangeId: selectedRangeId }}
      occasion={intervention}
      header={
        <>
          <InterventionHeader intervention={intervention} />
          <SurveyRangeNavigation
            interventionId={id}
            selectedRangeId={selectedRangeId}
            onChangeRangeId={onChangeRangeId}
          />
        </>
      }
    />
  );
}
