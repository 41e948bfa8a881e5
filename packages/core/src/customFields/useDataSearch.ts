import { useCallback } from 'react';
import { hasFailed } from '../store/createServerAction';
import { useOwnList } from '../store/useOwnList';
import { DATA_PAGE_SIZE, type DataSearch, fetchData } from './customFieldApi';

type SearchedData = Pick<DataSearch, 'modelName' | 'domain' | 'searchFields'>;

/** A paged search of records of any model. */
export function useDataSearch({ modelName, domain, searchFields }: SearchedData) {
  const [list, read] = useOwnList();

  const search = useCallback(
    async ({ page = 0, searchValue }: { page?: number; searchValue?: string | null }) =>
      !hasFailed(
        await read({ page, limit: DATA_PAGE_SIZE, searchValue }, (request) =>
          fetchData({ modelName, domain, searchFields, page: request.page, searchValue }).then(
            (payload) => ({ payload }),
            () => ({ meta: { outcome: 'noAnswer' } }),
          ),
        ),
      ),
    [modelName, domain, searchFields, read],
  );

  return { list, search };
}
