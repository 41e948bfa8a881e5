type IsAny<T> = 0 extends 1 & T ? true : false;

type ResultOf<Action> = Action extends (...args: any[]) => (...args: any[]) => infer Running
  ? Awaited<Running> extends infer Completed
    ? Completed extends {
        type: string;
        payload: infer Result;
        meta: { requestStatus: 'fulfilled' };
      }
      ? Result
      : never
    : never
  : any;

/** The rows that an action gives a list, whether alone or beside their number. */
export type RowOf<Action> =
  IsAny<ResultOf<Action>> extends true
    ? any
    : NonNullable<ResultOf<Action>> extends readonly (infer Row)[]
      ? Row
      : NonNullable<ResultOf<Action>> extends { data: readonly (infer Row)[] }
        ? Row
        : any;

/** What an action gives a single field. */
export type ValueOf<Action> = ResultOf<Action>;

/** Where the store keeps a paged list, and what searches it. */
export type ListPlace<Row = any> = {
  storeKey: string;
  list: string;
  loading: string;
  moreLoading: string;
  isListEnd: string;
  total?: string;
  /** For whoever shows the list: any page but the first is the one after its rows, however they came. */
  search: (argument: any) => any;
  /** For a field, which keeps its rows itself: reads the very page that it names. */
  searchPage: (argument: any) => any;
  /** The argument of the search that names the record to which the rows belong, or several. */
  owner?: string | readonly string[];
  /** Tells the compiler what the rows are; never there. */
  readonly row?: Row;
};

/** Where the store keeps the open record of a kind, and what reads it. */
export type RecordPlace<Held = any> = {
  storeKey: string;
  record: string;
  loading?: string;
  fetchRecord: (argument: any) => any;
  /** The argument of `fetchRecord` that takes the id; absent where it takes the bare id. */
  idName?: string;
  /** The list from which the record is opened. */
  list?: string;
  /** Tells the compiler what the record is; never there. */
  readonly held?: Held;
};
