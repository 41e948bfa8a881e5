import { isPlainObject } from '../values/records';
import { checkNullString } from '../values/texts';
import type { Formula } from './createFormulaFunction';
import { type FormulaToken, readFormulaTokens } from './formulaTokens';

const RECORD_NAME = '$record';

/** Formulas know no exponents, which JavaScript writes for very large and very small numbers. */
function writeNumber(value: number): string {
  const [mantissa, exponent] = String(Math.abs(value)).split('e');
  const shift = Number(exponent ?? 0);
  const digits = mantissa.replace('.', '');
  let text = mantissa;
  if (shift > 0) text = digits.padEnd(shift + 1, '0');
  if (shift < 0) text = `0.${'0'.repeat(-shift - 1)}${digits}`;
  return value < 0 ? `(-${text})` : text;
}

const writeText = (value: string) => `"${value.replace(/["\\]/g, '\\$&')}"`;

/** The value written so that a formula reads it as this one value, whatever it holds. */
function writeLiteral(value: unknown): string {
  if (typeof value === 'string') return writeText(value);
  if (typeof value === 'number' && Number.isFinite(value)) return writeNumber(value);
  if (typeof value === 'boolean') return String(value);
  if (Array.isArray(value)) return `[${value.map(writeLiteral).join(',')}]`;
  if (!isPlainObject(value)) return 'null';
  const entries = Object.entries(value).map(
    ([key, item]) => `${writeText(key)}:${writeLiteral(item)}`,
  );
  return `{${entries.join(',')}}`;
}

const isSymbol = (token: FormulaToken | undefined, ...symbols: string[]) =>
  token?.kind === 'symbol' && symbols.includes(token.value);

const isStep = (tokens: FormulaToken[], index: number) =>
  isSymbol(tokens[index], '.', '?.') && tokens[index + 1]?.kind === 'name';

/** Not a field that happens to be called so, in a path or in a record. */
const isReference = (tokens: FormulaToken[], index: number) =>
  tokens[index].kind === 'name' &&
  tokens[index].value === RECORD_NAME &&
  !isSymbol(tokens[index - 1], '.', '?.') &&
  isStep(tokens, index + 1);

/** Follows the path after the token at `index` as far as the record has its fields. */
function followPath(tokens: FormulaToken[], index: number, record: object) {
  let value: unknown = record;
  let last = index;
  while (isStep(tokens, last + 1) && isPlainObject(value)) {
    const name = tokens[last + 2].value;
    if (!Object.hasOwn(value, name)) {
      // The rest of the path finds nothing in this record: there's no need to write it out.
      value = {};
      break;
    }
    value = value[name];
    last += 2;
  }
  return { value, last };
}

/** The formula with the record's present values in the place of its "$record" references. */
export function evaluateFormulaWithObject(
  formula: Formula,
  record: object | null | undefined,
): string | undefined {
  if (checkNullString(formula)) return undefined;
  if (!record || Object.keys(record).length === 0) return formula!;

  let tokens: FormulaToken[];
  try {
    tokens = readFormulaTokens(formula!);
  } catch {
    return formula!;
  }
  let bound = '';
  let copiedUpTo = 0;
  for (let index = 0; index < tokens.length; index++) {
    if (!isReference(tokens, index)) continue;
    const { value, last } = followPath(tokens, index, record);
    bound += formula!.slice(copiedUpTo, tokens[index].start) + writeLiteral(value);
    copiedUpTo = tokens[last].end;
    index = last;
  }
  return bound + formula!.slice(copiedUpTo);
}
