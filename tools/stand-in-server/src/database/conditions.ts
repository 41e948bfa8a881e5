/** A query's condition is true, false or, where a value is missing, neither (null). */
export type Truth = boolean | null;

export function allOf(truths: Truth[]): Truth {
  if (truths.includes(false)) return false;
  return truths.includes(null) ? null : true;
}

export function anyOf(truths: Truth[]): Truth {
  if (truths.includes(true)) return true;
  return truths.includes(null) ? null : false;
}

export const not = (truth: Truth): Truth => (truth === null ? null : !truth);

/** Records compare by id, whether they come from the data ({model, record}) or from the caller. */
function plain(value: any): any {
  if (value === null || typeof value !== 'object') return value;
  return value.record ? value.record.id : 'id' in value ? value.id : value;
}

const midnight = /T00:00:00(\.000)?Z?$/;

function order(left: any, right: any): number {
  const isNumber = typeof left === 'number' || typeof right === 'number';
  if (isNumber && !Number.isNaN(Number(left)) && !Number.isNaN(Number(right))) {
    return Number(left) - Number(right);
  }
  // Searches give a day as its first moment; the records hold the day alone.
  const [leftText, rightText] = [left, right].map((value) => String(value).replace(midnight, ''));
  return leftText < rightText ? -1 : Number(leftText > rightText);
}

function isLike(value: unknown, pattern: unknown): boolean {
  const text = String(value).toLowerCase();
  const wanted = String(pattern).toLowerCase();
  if (!wanted.includes('%')) return text.includes(wanted);
  const parts = wanted.split('%').map((part) => part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`^${parts.join('.*')}$`, 's').test(text);
}

const comparisons: Record<string, (left: any, right: any) => boolean> = {
  '=': (left, right) => order(left, right) === 0,
  '!=': (left, right) => order(left, right) !== 0,
  '>': (left, right) => order(left, right) > 0,
  '>=': (left, right) => order(left, right) >= 0,
  '<': (left, right) => order(left, right) < 0,
  '<=': (left, right) => order(left, right) <= 0,
  like: isLike,
};

export const isComparison = (operator: string): boolean => operator in comparisons;

/** Compares as a database does: a missing value makes the answer unknown. */
export function compare(operator: string, values: unknown[], expected: unknown): Truth {
  const right = plain(expected);
  // Flags that were never set count as false.
  const left = values.length === 0 && typeof right === 'boolean' ? [false] : values.map(plain);
  if (left.length === 0 || right == null) return null;
  return left.some((value) => value != null && comparisons[operator](value, right));
}

export function isIn(values: unknown[], expected: unknown[]): Truth {
  if (values.length === 0) return null;
  return anyOf(expected.map((value) => compare('=', values, value))) ?? false;
}
