import { getApiResponseData, useAnswer } from '@yav/core';
import { useCallback } from 'react';
import type { TourLineRecord, TourRecord } from './TourRecord';
import { searchTourLineApi } from './tourSlice';

type Visits = { visits: TourLineRecord[]; total: number };

const NO_VISITS: Visits = { visits: [], total: 0 };

/**
 * The visits of a tour, for those who only count or collect them: read anew with each newer state of
 * the tour, and none if that fails. Another tour needs another `key`.
 */
export function useTourVisits(
  tour: TourRecord,
  {
    isValidated,
    numberElementsByPage = null,
  }: { isValidated?: boolean; numberElementsByPage?: number | null } = {},
): Visits {
  const ask = useCallback(async () => {
    const reply = await searchTourLineApi({ tourId: tour.id, isValidated, numberElementsByPage });
    return { visits: getApiResponseData(reply), total: reply?.data?.total ?? 0 };
  }, [tour, isValidated, numberElementsByPage]);
  return useAnswer<Visits>(ask, { keepsEarlier: true }).answer ?? NO_VISITS;
}
