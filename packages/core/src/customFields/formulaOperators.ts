/** Gives its value for the values of a form. */
export type Evaluate = (values: object) => unknown;

/**
 * Operands come in unevaluated, so that || and && can leave the right one alone: 'true ||
 * missingName' gives true without looking the name up.
 */
type Operator = (left: Evaluate, right: Evaluate) => Evaluate;

/**
 * Keeps out what Number() would also accept, such as '0x10' or 'Infinity'; space around the number
 * is fine.
 */
const DECIMAL = /^\s*[+-]?(\d+(\.\d*)?|\.\d+)(e[+-]?\d+)?\s*$/i;

export function toNumber(value: unknown): number {
  if (typeof value === 'string') {
    // Blank text counts as 0, so '' == 0 holds; '1.5e2' gives 150 and 'Ada' gives NaN.
    return value.trim() === '' || DECIMAL.test(value) ? Number(value) : Number.NaN;
  }
  // Number() would call an object's own valueOf or toString, which may be a field of a record.
  // Null still gives 0.
  return typeof value === 'object' && value !== null ? Number.NaN : Number(value);
}

/** Never the value's own `toString`: the server may have sent a field of that name. */
const toText = (value: unknown): string =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

const add = (left: unknown, right: unknown) =>
  typeof left === 'string' || typeof right === 'string'
    ? toText(left) + toText(right)
    : toNumber(left) + toNumber(right);

const isPlain = (value: unknown) => ['number', 'string', 'boolean'].includes(typeof value);

/**
 * Only two plain values of different types are converted: '1' == 1 compares 1 with 1. Null isn't
 * plain, so null == 0 is false.
 */
const isLooselyEqual = (left: unknown, right: unknown) =>
  typeof left !== typeof right && isPlain(left) && isPlain(right)
    ? toNumber(left) === toNumber(right)
    : left === right;

const onValues =
  (compute: (left: unknown, right: unknown) => unknown): Operator =>
  (left, right) =>
  (values) =>
    compute(left(values), right(values));

const onNumbers = (compute: (left: number, right: number) => unknown) =>
  onValues((left, right) => compute(toNumber(left), toNumber(right)));

/**
 * Two texts compare by character, so '10' < '9' holds, while '10' < 9 compares 10 with 9. NaN on
 * either side makes each comparison false.
 */
const onOrder = (compare: (left: number | string, right: number | string) => boolean) =>
  onValues((left, right) =>
    typeof left === 'string' && typeof right === 'string'
      ? compare(left, right)
      : compare(toNumber(left), toNumber(right)),
  );

/** The operators between two values, from the loosest level to the tightest. */
export const OPERATOR_LEVELS: Map<string, Operator>[] = [
  new Map([['||', (left, right) => (values) => left(values) || right(values)]]),
  new Map([['&&', (left, right) => (values) => left(values) && right(values)]]),
  new Map([
    ['==', onValues(isLooselyEqual)],
    ['!=', onValues((left, right) => !isLooselyEqual(left, right))],
    ['===', onValues((left, right) => left === right)],
    ['!==', onValues((left, right) => left !== right)],
  ]),
  new Map([
    ['<', onOrder((left, right) => left < right)],
    ['<=', onOrder((left, right) => left <= right)],
    ['>', onOrder((left, right) => left > right)],
    ['>=', onOrder((left, right) => left >= right)],
  ]),
  new Map([
    ['+', onValues(add)],
    ['-', onNumbers((left, right) => left - right)],
  ]),
  new Map([
    ['*', onNumbers((left, right) => left * right)],
    ['/', onNumbers((left, right) => left / right)],
    ['%', onNumbers((left, right) => left % right)],
  ]),
];
