import { type Evaluate, OPERATOR_LEVELS, toNumber } from './formulaOperators';
import { type FormulaToken, readFormulaTokens } from './formulaTokens';

const LITERALS = new Map<string, unknown>([
  ['true', true],
  ['false', false],
  ['null', null],
]);

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Only what the record holds itself: nothing that its prototype lends it can be reached. */
const getOwnValue = (record: object, name: string): unknown =>
  Object.hasOwn(record, name) ? ((record as Record<string, unknown>)[name] ?? null) : null;

/**
 * Reads a formula written on the server. Formulas are no scripts: this small language has no calls
 * and no assignments, and sees nothing but the values that it is given.
 */
class FormulaReader {
  private position = 0;

  constructor(private readonly tokens: FormulaToken[]) {}

  readFormula(): Evaluate {
    const evaluate = this.readOperation();
    if (this.position < this.tokens.length) throw new SyntaxError('The formula goes on');
    return evaluate;
  }

  private readOperation(level = 0): Evaluate {
    if (level === OPERATOR_LEVELS.length) return this.readPrefixed();

    let left = this.readOperation(level + 1);
    for (;;) {
      const operator =
        this.isSymbol() && OPERATOR_LEVELS[level].get(this.tokens[this.position].value);
      if (!operator) return left;
      this.position++;
      left = operator(left, this.readOperation(level + 1));
    }
  }

  private readPrefixed(): Evaluate {
    if (this.skip('!')) {
      const operand = this.readPrefixed();
      return (values) => !operand(values);
    }
    if (this.skip('-')) {
      const operand = this.readPrefixed();
      return (values) => -toNumber(operand(values));
    }
    return this.readSteps();
  }

  private readSteps(): Evaluate {
    let evaluate = this.readPrimary();
    for (;;) {
      const isOptional = this.skip('?.');
      if (!isOptional && !this.skip('.')) return evaluate;

      const owner = evaluate;
      const name = this.take('name').value;
      evaluate = (values) => {
        const record = owner(values);
        if (record === null && !isOptional) throw new TypeError(`Nothing has the field ${name}`);
        return isRecord(record) ? getOwnValue(record, name) : null;
      };
    }
  }

  private readPrimary(): Evaluate {
    if (this.skip('(')) {
      const content = this.readOperation();
      this.expect(')');
      return content;
    }
    if (this.skip('[')) {
      const items = this.readItems(']', () => this.readOperation());
      return (values) => items.map((item) => item(values));
    }
    if (this.skip('{')) {
      const entries = this.readItems('}', () => this.readEntry());
      return (values) => Object.fromEntries(entries.map(([key, item]) => [key, item(values)]));
    }

    const { kind, value } = this.take('number', 'text', 'name');
    if (kind === 'name' && !LITERALS.has(value)) return readName(value);
    const literal =
      kind === 'name' ? LITERALS.get(value) : kind === 'number' ? Number(value) : value;
    return () => literal;
  }

  private readEntry(): [string, Evaluate] {
    const key = this.take('text', 'name').value;
    this.expect(':');
    return [key, this.readOperation()];
  }

  private readItems<Item>(end: string, readItem: () => Item): Item[] {
    const items: Item[] = [];
    if (this.skip(end)) return items;
    do items.push(readItem());
    while (this.skip(','));
    this.expect(end);
    return items;
  }

  private isSymbol(): boolean {
    return this.tokens[this.position]?.kind === 'symbol';
  }

  private skip(symbol: string): boolean {
    const isNext = this.isSymbol() && this.tokens[this.position].value === symbol;
    if (isNext) this.position++;
    return isNext;
  }

  private expect(symbol: string): void {
    if (!this.skip(symbol)) throw new SyntaxError(`Missing ${symbol}`);
  }

  private take(...kinds: FormulaToken['kind'][]): FormulaToken {
    const token = this.tokens[this.position];
    if (!token || !kinds.includes(token.kind)) throw new SyntaxError(`Missing ${kinds}`);
    this.position++;
    return token;
  }
}

function readName(name: string): Evaluate {
  return (values) => {
    if (!Object.hasOwn(values, name)) throw new ReferenceError(`Unknown name ${name}`);
    return getOwnValue(values, name);
  };
}

/** Throws when the text isn't one formula; so does the result where the formula can't be worked out. */
export const compileFormula = (formula: string): Evaluate =>
  new FormulaReader(readFormulaTokens(formula)).readFormula();
