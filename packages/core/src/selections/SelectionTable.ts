import type { LooseRecord } from '../values/records';
import type { SelectionDeclaration, SelectionItem, TypeObject } from './TypeObject';

/**
 * The selections that code may name. A module adds its own beside their declaration, by
 * `declare module '@yav/core' { interface SelectionTable extends SelectionsOf<typeof typeObjects> {} }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: it grows where selections are declared.
export interface SelectionTable {}

/** The items of one field and, by its code name, the value of each. */
export type Selection<Values = LooseRecord> = Values & { list: SelectionItem[] };

type LastWord<Path> = Path extends `${string}.${infer Rest}` ? LastWord<Rest> : Path;

type KeyOf<Type> = Type extends { specificKey: infer Key }
  ? Key
  : Type extends { modelName: infer Name }
    ? LastWord<Name>
    : never;

type SelectionOf<Declaration> =
  Declaration extends SelectionDeclaration<infer Values> ? Selection<Values> : Selection;

/** What a module's declarations add to the table. */
export type SelectionsOf<Types extends readonly TypeObject[]> = {
  [Type in Types[number] as KeyOf<Type> & string]: {
    [Field in keyof Type['fields']]: SelectionOf<Type['fields'][Field]>;
  };
};

type NamesOf<Values> = Exclude<keyof Values & string, 'list'>;

/** The code names of a selection's values: of the type's statuses, unless another field is named. */
export type ValueName<
  Type extends keyof SelectionTable,
  Field extends string = 'statusSelect',
> = Field extends keyof SelectionTable[Type] ? NamesOf<SelectionTable[Type][Field]> : never;

/**
 * Names a selection: by its type, and by its field unless that is `statusSelect`. `Lists` names
 * properties that hold code names of its values.
 */
export type SelectionName<Lists extends string = never> = {
  [Type in keyof SelectionTable]: {
    [Field in keyof SelectionTable[Type]]: { type: Type } & {
      [List in Lists]?: readonly NamesOf<SelectionTable[Type][Field]>[];
    } & (Field extends 'statusSelect' ? { field?: Field } : { field: Field });
  }[keyof SelectionTable[Type]];
}[keyof SelectionTable];
