import { useEffect, useState } from 'react';

/** Starts loading the children of a branch; they are the `data` of the reply's `data`. */
export type FetchBranchData<T extends { id?: unknown }> = (
  branchId: T['id'],
) => PromiseLike<{ data?: { data?: T[] | null } | null } | null | undefined | void>;

type Children<T> = { isLoading: boolean; list: T[] };

/** The children of an open branch. A failed load leaves none. */
export function useBranchChildren<T extends { id?: unknown }>(
  branchId: T['id'],
  fetchBranchData: FetchBranchData<T>,
): Children<T> {
  const [children, setChildren] = useState<Children<T>>({ isLoading: true, list: [] });

  useEffect(() => {
    let isCurrent = true;
    const showChildren = (list: unknown) => {
      if (isCurrent) {
        setChildren({ isLoading: false, list: Array.isArray(list) ? list : [] });
      }
    };
    const load = async () => {
      const reply = await fetchBranchData(branchId);
      showChildren(reply?.data?.data);
    };
    setChildren({ isLoading: true, list: [] });
    load().catch(() => showChildren([]));
    return () => {
      isCurrent = false;
    };
  }, [branchId, fetchBranchData]);

  return children;
}
