import { createNextState, nanoid } from '@reduxjs/toolkit';
import { useCallback, useReducer } from 'react';
import { manageInfiteScrollState } from '../store/generateInifiniteScrollCases';
import type { ServerRecord } from '../values/records';
import { DATA_PAGE_SIZE, type DataSearch, fetchData } from './customFieldApi';

type Step = {
  phase: 'pending' | 'fulfilled';
  rows?: ServerRecord[] | null;
  meta: { requestId: string; arg: { page: number; limit: number } };
};

const KEYS = {
  list: 'records',
  loading: 'isLoading',
  moreLoading: 'isMoreLoading',
  isListEnd: 'isListEnd',
};

const NO_RECORDS = {
  records: [] as ServerRecord[],
  isLoading: false,
  isMoreLoading: false,
  isListEnd: false,
};

const takeStep = createNextState((list: typeof NO_RECORDS, { phase, rows, meta }: Step) => {
  manageInfiteScrollState(list, { payload: rows, meta }, phase, KEYS);
});

type SearchedData = Pick<DataSearch, 'modelName' | 'domain' | 'searchFields'>;

/** A paged search of records for one field; many fields may search at the same time. */
export function useDataSearch({ modelName, domain, searchFields }: SearchedData) {
  const [list, dispatch] = useReducer(takeStep, NO_RECORDS);

  const search = useCallback(
    async ({ page = 0, searchValue }: { page?: number; searchValue?: string | null }) => {
      const meta = { requestId: nanoid(), arg: { page, limit: DATA_PAGE_SIZE } };
      dispatch({ phase: 'pending', meta });
      const request = { modelName, domain, searchFields, page, searchValue };
      const rows = await fetchData(request).catch(() => null);
      dispatch({ phase: 'fulfilled', rows, meta });
    },
    [modelName, domain, searchFields],
  );

  return { ...list, search };
}
