import { useDispatch } from '@yav/core';
import { useEffect, useState } from 'react';
import type { RangeRecord } from '../survey/QuestionRecord';
import { fetchRange } from '../survey/questionSlice';

/** The range of the survey that the user looks at: the first one, until he chooses. */
export function useSurveyRange(interventionId: number | undefined) {
  const dispatch = useDispatch();
  const [rangeId, setRangeId] = useState<number | null>();

  useEffect(() => {
    if (interventionId === undefined) return;
    let isLeft = false;
    dispatch(fetchRange({ interventionId })).then(({ payload }) => {
      if (!isLeft)
        setRangeId((chosen) =>
          chosen === undefined ? (payload as RangeRecord[] | undefined)?.[0]?.id : chosen,
        );
    });
    return () => {
      isLeft = true;
    };
  }, [dispatch, interventionId]);

  return { selectedRangeId: rangeId, onChangeRangeId: setRangeId };
}
