export type FillingAction = { pending: any; fulfilled: any; rejected: any };

export type Owned = {
  /**
   * For what belongs to a record: the argument of the action that names the record, or all of them
   * where it takes several. A search with an `owner` of its own (`createRecordSearch`) tells it. The
   * field is emptied as soon as another record's content is asked for. What has an owner is read with
   * `getOwnedList`, or `getOwnedValue` for a single value.
   */
  owner?: string | readonly string[];
};

/** A paged list and the actions that fill it; the first one searches it for pickers and screens. */
export type PagedList = Owned & {
  action: FillingAction | readonly FillingAction[];
  /** What the names of the flags end with, if anything: `loadingLine`, `moreLoadingLine`, ... */
  flags?: string;
  /** Names of flags that differ from those. */
  loading?: string;
  moreLoading?: string;
  isListEnd?: string;
  /** Where the number of all rows goes; the action's result then holds it beside the rows. */
  total?: string;
};

/** One value that the server answers, and the actions that fill it. */
export type HeldRecord = Owned & {
  action: FillingAction | readonly FillingAction[];
  loading?: string;
  /** What the field holds before the first answer, and when the server has none; null if absent. */
  empty?: unknown;
  /** What the field holds after a failed read; if absent, what it held before. */
  failed?: unknown;
  /** Makes the field's value of an answer, where it isn't the answer itself. */
  parse?: (answer: any, held: any, argument: any) => unknown;
  /**
   * Actions after whose start the field holds nothing: what it tells is over by then. A write whose
   * result is kept names itself: one that fails must not leave the result of the one before.
   */
  emptiedBy?: readonly FillingAction[];
  /** Writes that read the record again: it counts as loading all the while. */
  writes?: readonly FillingAction[];
  /**
   * Lists of the slice that show the same record and are to show its newest state; from the first
   * one it is opened. A record read after a write (`isWritten` in the action's argument) comes first
   * in them, also if it wasn't there: unless such a list belongs to a record, which may be another
   * one by now.
   */
  shownIn?: string | readonly string[];
  /** One that was merely read comes first in these lists, too: what was looked at last. */
  comesFirst?: boolean;
};

export type SliceTable = {
  lists?: { readonly [field: string]: PagedList };
  records?: { readonly [field: string]: HeldRecord };
  /** Fields that only `actions` set, with what they hold at first: `null as Project | null`. */
  values?: { readonly [field: string]: unknown };
  /**
   * How often one of the actions has ended, whatever came of it: the `occasion` for a list to read
   * again what these writes change.
   */
  counts?: { readonly [field: string]: readonly FillingAction[] };
  /**
   * What the app itself changes: each gives the fields that it sets. Reads that were under way no
   * longer fill them.
   */
  actions?: { readonly [name: string]: (state: any, payload: any) => Record<string, unknown> };
};
