import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { requestBuilder } from '../server/RequestBuilder';
import { answersAlso } from './answersAlso';
import { hasFailed } from './createServerAction';
import { getHeldRows, keepUnchangedRows } from './keepUnchangedRows';
import { endLoading, isLatestRead, type LatestReads, noteRead, startLoading } from './latestReads';

/** Names of the slice's fields that hold one paged list. */
export type InfiniteScrollState = {
  loading: string;
  moreLoading: string;
  isListEnd: string;
  list: string;
  total?: string;
};

export const PHASES = ['pending', 'fulfilled', 'rejected'] as const;
type Phase = (typeof PHASES)[number];

type PagedAction = {
  payload?: any;
  meta?: {
    arg?: { page?: number; pages?: number; limit?: number } | null;
    requestId?: string;
    outcome?: string;
  };
};

type ScrollOptions = { manageTotal?: boolean; parseFunction?: (rows: any) => any };

/** What could not be read last: the list as a whole, or only the page that follows its rows. */
export type FailedPart = 'list' | 'more';

/** What the rows of paged lists are. */
export type PagedRows = {
  /** What the rows of each list answer. */
  shownSearches?: Record<string, object>;
  /** How many pages of each list they are. */
  heldPages?: Record<string, number>;
  /** Lists of which a record has changed since they were read: other ones may fill their pages. */
  changedLists?: Record<string, boolean>;
  failedParts?: Record<string, FailedPart | undefined>;
};

type SliceState = LatestReads & {
  /** Lists of which the last answer was that there is nothing: one without rows may be unread. */
  emptyLists?: Record<string, boolean>;
} & PagedRows &
  Record<string, any>;

const isFirstPage = (page?: number) => !page || page <= 0;

/** The name under which the further pages of a list draw their tickets. */
export const morePagesOf = (list: string) => `${list}/more`;

function startPage(state: SliceState, action: PagedAction, keys: InfiniteScrollState) {
  const requestId = action.meta?.requestId ?? null;
  if (isFirstPage(action.meta?.arg?.page)) {
    startLoading(state, keys.loading, requestId);
    noteRead(state, keys.list, requestId);
    delete state.emptyLists?.[keys.list];
    // A page of the old search that is still on its way must not land in the new list.
    state[keys.moreLoading] = false;
    noteRead(state, morePagesOf(keys.list), null);
  } else {
    startLoading(state, keys.moreLoading, requestId);
    noteRead(state, morePagesOf(keys.list), requestId);
  }
}

/**
 * Rows that also answer the search that has failed stay: a refresh, mostly. Under another search they
 * would be taken for its answer.
 */
function takeFailure(state: SliceState, { meta }: PagedAction, isFirst: boolean, list: string) {
  state.failedParts = { ...state.failedParts, [list]: isFirst ? 'list' : 'more' };
  if (!isFirst || answersAlso(state.shownSearches?.[list], meta?.arg)) return false;
  state[list] = [];
  delete state.shownSearches?.[list];
  return true;
}

function storeRows(state: SliceState, rows: any, { meta }: PagedAction, list: string) {
  const { page = 0, pages = 1, limit = requestBuilder.getRequestLimit() } = meta?.arg ?? {};
  if (!Array.isArray(rows)) {
    if (isFirstPage(page)) state[list] = [];
    return true;
  }
  const heldRows = getHeldRows(state, list);
  state[list] = isFirstPage(page) ? keepUnchangedRows(rows, heldRows) : [...heldRows, ...rows];
  // A server may give fewer pages at once than it was asked for, but whole ones.
  const givenPages = Math.min(pages, Math.ceil(rows.length / limit)) || 1;
  state.heldPages = { ...state.heldPages, [list]: page + givenPages };
  if (isFirstPage(page)) delete state.changedLists?.[list];
  return rows.length < limit * pages && (rows.length === 0 || rows.length % limit > 0);
}

export function manageInfiteScrollState(
  state: any,
  action: PagedAction,
  phase: Phase,
  keys: InfiniteScrollState,
  manageTotal = false,
  parseFunction: (rows: any) => any = (rows) => rows,
) {
  if (phase === 'pending') {
    startPage(state, action, keys);
    return state;
  }

  const { arg, requestId } = action.meta ?? {};
  const isFirst = isFirstPage(arg?.page);
  endLoading(state, isFirst ? keys.loading : keys.moreLoading, requestId);
  if (!isLatestRead(state, isFirst ? keys.list : morePagesOf(keys.list), requestId)) return state;

  if (phase === 'rejected') {
    state[keys.isListEnd] = true;
    return state;
  }

  if (hasFailed(action)) {
    const isEmptied = takeFailure(state, action, isFirst, keys.list);
    if (isEmptied && keys.total?.trim()) state[keys.total] = null;
    // What follows the rows that stay may still be asked for.
    if (isEmptied || !isFirst) state[keys.isListEnd] = true;
    return state;
  }
  if (isFirst) state.shownSearches = { ...state.shownSearches, [keys.list]: arg ?? {} };
  if (state.failedParts?.[keys.list]) state.failedParts[keys.list] = undefined;

  const rows = parseFunction(manageTotal ? action.payload?.data : action.payload);
  if (keys.total?.trim()) state[keys.total] = manageTotal ? action.payload?.total : null;
  state[keys.isListEnd] = storeRows(state, rows, action, keys.list);
  if (isFirst && rows?.length === 0) {
    state.emptyLists = { ...state.emptyLists, [keys.list]: true };
  }
  return state;
}

/** Adds to a slice the cases that keep one paged list, filled by the given action. */
export function generateInifiniteScrollCases(
  builder: ActionReducerMapBuilder<any>,
  action: { pending: any; fulfilled: any; rejected: any },
  keys: InfiniteScrollState,
  { manageTotal, parseFunction }: ScrollOptions = {},
) {
  for (const phase of PHASES) {
    builder.addCase(action[phase], (state: any, dispatched: any) => {
      manageInfiteScrollState(state, dispatched, phase, keys, manageTotal, parseFunction);
    });
  }
}
