import { createNextState, legacy_createStore, nanoid } from '@reduxjs/toolkit';
import { useCallback, useState, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { asksTheSame } from './answersAlso';
import { getNextPage } from './followRows';
import { manageInfiteScrollState, type PagedRows } from './generateInifiniteScrollCases';
import { getSlice } from './getSlice';
import type { ListPlace } from './places';
import type { StoreState } from './StoreState';

type PageRequest = { page: number; pages?: number; limit?: number; searchValue?: string | null };

/** As a completed store action tells it. */
type Answer = { payload?: unknown; meta?: { outcome?: string } };

type Step = Answer & {
  type: 'pending' | 'fulfilled';
  /** `isMore`: asked for as what follows the rows, though it may turn out to be page 0. */
  meta: { requestId: string; arg: PageRequest; isMore: boolean };
};

/** Named as the kit's search field takes them. */
const KEYS = {
  list: 'objectList',
  loading: 'loadingList',
  moreLoading: 'moreLoading',
  isListEnd: 'isListEnd',
};

type OwnList = {
  objectList: any[];
  loadingList: boolean;
  moreLoading: boolean;
  isListEnd: boolean;
} & PagedRows;

const NO_ROWS: OwnList = {
  objectList: [],
  loadingList: false,
  moreLoading: false,
  isListEnd: false,
};

const hasSameLimits = (shown: object | undefined, asked: object) =>
  asksTheSame({ ...shown, searchValue: null }, { ...asked, searchValue: null });

const takeStep = (held = NO_ROWS, { type, ...step }: Step) =>
  createNextState(held, (list) => {
    // A store begins with a step of its own.
    if (!step.meta) return;
    // What was found for the text before may be meant; another customer's records never are.
    const isOther = !hasSameLimits(list.shownSearches?.[KEYS.list], step.meta.arg);
    if (type === 'pending' && isOther) Object.assign(list, { objectList: [], shownSearches: {} });
    const hasTotal = !Array.isArray(step.payload);
    manageInfiteScrollState(list, step, type, KEYS, hasTotal);
    // A list without an end would ask for it again at once, and so for ever.
    const hasMoreFailed = step.meta.isMore && list.failedParts?.[KEYS.list];
    if (type === 'fulfilled' && hasMoreFailed) list.isListEnd = true;
  });

/** What the store holds, if it answers the very same search. */
function getHeldList(state: StoreState, { storeKey, list, isListEnd }: ListPlace, search = {}) {
  const held = getSlice(state, storeKey);
  const shown = held.shownSearches?.[list];
  if (!asksTheSame(shown, search)) return NO_ROWS;
  return {
    ...NO_ROWS,
    objectList: held[list],
    isListEnd: held[isListEnd],
    shownSearches: { [KEYS.list]: shown },
    heldPages: { [KEYS.list]: held.heldPages?.[list] },
  };
}

/**
 * The paged list of one field: what its own searches bring. Other fields, also those of other menus,
 * may search the same records at the same time, each with its own text and limits. With a `place` it
 * begins with what was read there before for the same search: all that there is without a network.
 */
export function useOwnList(place?: ListPlace, search?: object) {
  const { getState } = useStore<StoreState>();
  // A store of its own, as React draws its changes before any timer runs: a tap waits for them.
  const [own] = useState(() =>
    legacy_createStore(takeStep, place ? getHeldList(getState(), place, search) : NO_ROWS),
  );
  const list = useSyncExternalStore(own.subscribe, own.getState);

  /** Searches, and takes what that results in. Any page but the first is the one after the rows. */
  const read = useCallback(
    async <Request extends PageRequest>(
      request: Request,
      search: (request: Request) => Answer | Promise<Answer>,
    ) => {
      const next = request.page > 0 && getNextPage(own.getState(), KEYS.list, request);
      const arg = { ...request, ...next };
      const meta = { requestId: nanoid(), arg, isMore: request.page > 0 };
      own.dispatch({ type: 'pending', meta });
      const answer = await search(arg);
      own.dispatch({
        type: 'fulfilled',
        payload: answer.payload,
        meta: { ...answer.meta, ...meta },
      });
      return answer;
    },
    [own],
  );

  return [{ ...list, hasFailed: list.failedParts?.[KEYS.list] !== undefined }, read] as const;
}
