import { useRecordsOf } from '@yav/core';
import { useMemo, useState } from 'react';
import { questionReducer } from '../survey/questionSlice';

const { rangeList } = questionReducer.places;

/** The range of the survey that the user looks at: the first one, until he chooses. */
export function useSurveyRange(interventionId: number | undefined) {
  // Its record is read anew time and again, its ranges needn't be.
  const intervention = useMemo(() => ({ id: interventionId }), [interventionId]);
  const { rows: ranges } = useRecordsOf(rangeList, intervention);
  const [rangeId, setRangeId] = useState<number | null>();
  if (rangeId === undefined && ranges.length > 0) setRangeId(ranges[0].id);

  return { selectedRangeId: rangeId, onChangeRangeId: setRangeId };
}
