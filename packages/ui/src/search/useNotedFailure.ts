import { useCallback, useRef, useState } from 'react';
import type { SearchPageRequest } from './SearchPageRequest';

/** Notes whether the last search has failed: without rows its field would say that there is nothing. */
export function useNotedFailure(search: (request: SearchPageRequest) => unknown) {
  const [hasFailed, setHasFailed] = useState(false);
  const lastRequest = useRef<SearchPageRequest>(undefined);
  const fetchData = useCallback(
    async (request: SearchPageRequest) => {
      lastRequest.current = request;
      const isAnswered = await search(request);
      if (lastRequest.current === request) setHasFailed(isAnswered === false);
      return isAnswered;
    },
    [search],
  );
  return { fetchData, hasFailed };
}
