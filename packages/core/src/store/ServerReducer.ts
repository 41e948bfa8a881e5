import type {
  ActionCreatorWithoutPayload,
  ActionCreatorWithPayload,
  Reducer,
} from '@reduxjs/toolkit';
import type { ListOwners } from './getOwnedList';
import type { ListPlace, RecordPlace, RowOf, ValueOf } from './places';
import type { HeldRecord, PagedList, SliceTable } from './SliceTable';

type Part<Table, Name extends keyof SliceTable> = Table extends { [Key in Name]: infer Given }
  ? Given
  : object;

type NamesOf<Entries, Name extends string> = {
  [Field in keyof Entries]: Entries[Field] extends { [Key in Name]: infer Given extends string }
    ? Given
    : never;
}[keyof Entries];

type ListFlagsOf<Lists, Flag extends 'loading' | 'moreLoading' | 'isListEnd'> = {
  [Field in keyof Lists]: Lists[Field] extends { [Key in Flag]: infer Given extends string }
    ? Given
    : Lists[Field] extends { flags: infer Ending extends string }
      ? `${Flag}${Ending}`
      : Flag;
}[keyof Lists];

type ActionOf<Entry> = Entry extends { action: infer Action }
  ? Action extends readonly (infer One)[]
    ? One
    : Action
  : never;

type FlagsOf<Table> =
  | ListFlagsOf<Part<Table, 'lists'>, 'loading'>
  | ListFlagsOf<Part<Table, 'lists'>, 'moreLoading'>
  | ListFlagsOf<Part<Table, 'lists'>, 'isListEnd'>
  | NamesOf<Part<Table, 'records'>, 'loading'>;

type Rows<Lists> = { [Field in keyof Lists]: RowOf<ActionOf<Lists[Field]>> };
type HeldBy<Entry> = Entry extends { parse: (...args: any[]) => infer Held }
  ? Held
  : ValueOf<ActionOf<Entry>>;
type Values<Records> = { [Field in keyof Records]: HeldBy<Records[Field]> };

/** What the store holds of a slice that is written as a table. */
type ServerState<Table> = {
  [Field in keyof Part<Table, 'lists'>]: Rows<Part<Table, 'lists'>>[Field][];
} & Values<Part<Table, 'records'>> & { [Flag in FlagsOf<Table>]: boolean } & {
    [Total in NamesOf<Part<Table, 'lists'>, 'total'>]: number;
  } & { [Field in keyof Part<Table, 'values'>]: Part<Table, 'values'>[Field] } & {
    [Field in keyof Part<Table, 'counts'>]: number;
  } & ListOwners;

type PlacesOf<Table> = {
  readonly [Field in keyof Part<Table, 'lists'>]: ListPlace<Rows<Part<Table, 'lists'>>[Field]>;
} & {
  readonly [Field in keyof Part<Table, 'records'>]: RecordPlace<
    Values<Part<Table, 'records'>>[Field]
  >;
};

type PlainActions<Changes> = {
  [Name in keyof Changes]: Changes[Name] extends (state: any, payload: infer Payload) => unknown
    ? unknown extends Payload
      ? ActionCreatorWithoutPayload
      : ActionCreatorWithPayload<Payload>
    : never;
};

/**
 * The reducer of a slice, with the `places` that screens pass on to name what it holds, and its
 * plain actions.
 */
export type ServerReducer<Key extends string, Table> = Reducer<ServerState<Table>> & {
  storeKey: Key;
  places: PlacesOf<Table>;
  actions: PlainActions<Part<Table, 'actions'>>;
};

type Unknown<Entries, Entry> = {
  [Field in keyof Entries]: { [Key in Exclude<keyof Entries[Field], keyof Entry>]: never };
};

/** Has the compiler refuse a misspelt option, which it would take for one of the caller's own. */
export type OnlyKnown<Table> = {
  lists?: Unknown<Part<Table, 'lists'>, PagedList>;
  records?: Unknown<Part<Table, 'records'>, HeldRecord>;
};
