/*
 * Loads the children of one branch and tells whether they are pending, failed or there. A new id
 * or a new fetch function starts over.
 */
import { useEffect, useState } from 'react';

/** Starts loading the children of a branch; they are the `data` of the reply's `data`. */
export type FetchBranchData<T extends { id?: unknown }> = (
  branchId: T['id'],
) => PromiseLike<{ data?: { data?: T[] | null } | null } | null | undefined | void>;

type Children<T> = { isLoading: boolean; hasFailed: boolean; list: T[] };

const NOT_YET = { isLoading: true, hasFailed: false, list: [] };

/** The children of an open branch. */
export function useBranchChildren<T extends { id?: unknown }>(
  branchId: T['id'],
  fetchBranchData: FetchBranchData<T>,
): Children<T> {
  const [children, setChildren] = useState<Children<T>>(NOT_YET);

  useEffect(() => {
    // Belongs to one run of the effect: a reply for an earlier branch that arrives late finds it
    // false and is dropped.
    let isCurrent = true;
    const showChildren = (list: unknown, hasFailed = false) => {
      if (isCurrent) {
        // A reply without a list counts as empty, not as failed.
        setChildren({ isLoading: false, hasFailed, list: Array.isArray(list) ? list : [] });
      }
    };
    // Being async, it also turns an error thrown before any promise exists into a rejection for
    // the catch below.
    const load = async () => {
      const reply = await fetchBranchData(branchId);
      showChildren(reply?.data?.data);
    };
    // Takes the former branch's children away while the new ones load.
    setChildren(NOT_YET);
    load().catch(() => showChildren([], true));
    return () => {
      isCurrent = false;
    };
  }, [branchId, fetchBranchData]);

  return children;
}
