/*
 * Turns the text of a domain into a function that tests one record. The text is split into tokens,
 * and a recursive-descent reader goes over them once, from the loosest binding to the tightest:
 * OR, AND, NOT, predicate, operand. Each level returns a closure over those built below it, and
 * records are read only when that closure runs with a scope. The reading methods share one
 * position, so the order of their `take`, `expect` and `next` calls is the grammar itself.
 */
import { allOf, anyOf, compare, isComparison, isIn, not, type Truth } from './conditions.ts';
import type { Database, Entity } from './Database.ts';
import { ServiceFailure } from './ServiceFailure.ts';

/**
 * The entities that names stand for: `self`, and inside a subquery also the names given by FROM
 * and JOIN.
 */
type Scope = Record<string, Entity>;
type Condition = (scope: Scope) => Truth;
/**
 * Yields a list in every case: empty for null, one item for a literal, several for a collection.
 */
type Operand = (scope: Scope) => unknown[];

/**
 * Quoted text, names with an optional colon and dotted path, numbers, then signs. Two-character
 * signs come before single ones, or `<=` would be read as `<` and `=`. The sticky flag makes each
 * match start where the last ended, so an unknown sign fails instead of being skipped.
 */
const tokenPattern =
  /\s*(?:('(?:[^']|'')*')|(:?[A-Za-z_$][\w$]*(?:\.[A-Za-z_$][\w$]*)*)|(\d+(?:\.\d+)?)|(<>|!=|<=|>=|[=<>(),]))/y;

function tokenize(text: string): string[] {
  const tokens: string[] = [];
  // The pattern is shared by all calls and keeps its index after a text read to the end; without
  // the reset the next text would start part-way through.
  tokenPattern.lastIndex = 0;
  while (tokenPattern.lastIndex < text.trimEnd().length) {
    const match = tokenPattern.exec(text);
    if (!match) throw new Error('unknown sign');
    tokens.push(match[0].trim());
  }
  return tokens;
}

/** Reads the filter expressions of the suite's query language that apps send. */
class DomainReader {
  private tokens: string[];
  private position = 0;
  private database: Database;
  private context: Record<string, unknown>;

  constructor(text: string, database: Database, context: Record<string, unknown>) {
    this.tokens = tokenize(text);
    this.database = database;
    this.context = context;
  }

  read(): Condition {
    const condition = this.disjunction();
    // Leftover tokens are refused: `self.id = 1 2` reads as a full condition and leaves `2`.
    if (this.position < this.tokens.length) throw new Error(`at ${this.tokens[this.position]}`);
    return condition;
  }

  /**
   * Moves on only if all the words follow, so a failed attempt costs nothing. Tokens are
   * upper-cased but the words are not: pass them in capitals. Quoted text keeps its quotes and
   * can't pass for a keyword.
   */
  private take(...words: string[]): boolean {
    const next = this.tokens.slice(this.position, this.position + words.length);
    const found = words.every((word, index) => next[index]?.toUpperCase() === word);
    if (found) this.position += words.length;
    return found;
  }

  private expect(word: string): void {
    if (!this.take(word)) throw new Error(`${word} is missing`);
  }

  private next(): string {
    const token = this.tokens[this.position];
    if (token === undefined) throw new Error('it ends too early');
    this.position += 1;
    return token;
  }

  /**
   * `a OR b AND c` becomes a OR (b AND c), because each part is read as a whole conjunction first.
   */
  private disjunction(): Condition {
    const parts = [this.conjunction()];
    while (this.take('OR')) parts.push(this.conjunction());
    return (scope) => anyOf(parts.map((part) => part(scope)));
  }

  private conjunction(): Condition {
    const parts = [this.negation()];
    while (this.take('AND')) parts.push(this.negation());
    return (scope) => allOf(parts.map((part) => part(scope)));
  }

  /**
   * NOT binds tighter than AND: `NOT a AND b` negates `a` alone. A parenthesis met here opens a
   * whole condition, not a bracketed operand.
   */
  private negation(): Condition {
    if (this.take('NOT')) {
      const condition = this.negation();
      return (scope) => not(condition(scope));
    }
    if (this.take('(')) {
      const condition = this.disjunction();
      this.expect(')');
      return condition;
    }
    return this.predicate();
  }

  private predicate(): Condition {
    const left = this.operand();
    if (this.take('IS')) {
      const negated = this.take('NOT');
      if (!this.take('NULL') && !this.take('EMPTY')) throw new Error('after IS');
      // For an empty list IS NULL gives true !== false, so true, and IS NOT NULL gives true !==
      // true, so false. The answer is never unknown.
      return (scope) => (left(scope).length === 0) !== negated;
    }
    // Takes the NOT inside a predicate, as in `self.id NOT IN (2, 3)`.
    const negated = this.take('NOT');
    const condition = this.comparison(left);
    return negated ? (scope) => not(condition(scope)) : condition;
  }

  private comparison(left: Operand): Condition {
    if (this.take('MEMBER')) {
      this.take('OF');
      const collection = this.operand();
      // A missing left value counts as not being a member, so NOT MEMBER OF holds for it; with IN
      // below it stays unknown.
      return (scope) => isIn(left(scope), collection(scope)) ?? false;
    }
    if (this.take('IN')) {
      const list = this.list();
      return (scope) => isIn(left(scope), list(scope));
    }
    const sign = this.next().toLowerCase();
    const operator = sign === '<>' ? '!=' : sign;
    if (!isComparison(operator)) throw new Error(`at ${sign}`);
    const right = this.operand();
    // Only the first value on the right counts. If there is none, `compare` gets undefined and
    // answers null.
    return (scope) => compare(operator, left(scope), right(scope)[0]);
  }

  /**
   * Without parentheses a single operand supplies the list, as in `IN :ids`. Within them the items
   * are flattened: `(:ids, 4)` with ids [1, 2] gives [1, 2, 4].
   */
  private list(): Operand {
    if (!this.take('(')) return this.operand();
    if (this.take('SELECT')) return this.selection();
    const items = [this.operand()];
    while (this.take(',')) items.push(this.operand());
    this.expect(')');
    return (scope) => items.flatMap((item) => item(scope));
  }

  /** The rest of "SELECT p FROM User u JOIN u.roles r JOIN r.permissions p WHERE u.id = :id)". */
  private selection(): Operand {
    const wanted = this.next();
    this.expect('FROM');
    const modelName = this.next();
    const model = this.database.modelNamed(modelName);
    if (!model) throw new Error(`no model ${modelName}`);
    const root = this.next();
    const joins: Array<{ owner: string; field: string; name: string }> = [];
    while (this.take('JOIN')) {
      // `JOIN u.roles r` gives the owner `u`, the field `roles` and the new name `r`. The owner
      // must be named earlier, since joins are applied in order.
      const [owner, field] = this.next().split('.');
      joins.push({ owner, field, name: this.next() });
    }
    const condition = this.take('WHERE') ? this.disjunction() : () => true;
    this.expect(')');
    return (outer) => {
      // Spreading the outer scope lets the WHERE part refer to `self` of the surrounding
      // condition.
      let scopes: Scope[] = this.database
        .all(model)
        .map((record) => ({ ...outer, [root]: { model, record } }));
      for (const { owner, field, name } of joins) {
        // Works as an inner join: a user with two roles becomes two scopes, and one without roles
        // drops out.
        scopes = scopes.flatMap((scope) =>
          this.database
            .related(scope[owner], field)
            .map((entity) => ({ ...scope, [name]: entity })),
        );
      }
      return scopes.filter((scope) => condition(scope) === true).map((scope) => scope[wanted]);
    };
  }

  private operand(): Operand {
    const token = this.next();
    if (token.startsWith(':')) return this.parameter(token.slice(1));
    if (token.startsWith("'")) return () => [token.slice(1, -1).replaceAll("''", "'")];
    if (/^\d/.test(token)) return () => [Number(token)];
    if (/^(true|false)$/i.test(token)) return () => [token.toLowerCase() === 'true'];
    if (/^null$/i.test(token)) return () => [];
    if (this.take('(')) return this.call(token);
    if (!/^\w/.test(token)) throw new Error(`at ${token}`);
    const [name, ...path] = token.split('.');
    // The name is looked up when the condition runs, so an unknown one is refused only once a
    // record is tested.
    return (scope) => {
      const entity = scope[name];
      if (!entity) throw new ServiceFailure('Unknown name in a domain', token);
      return path.length === 0 ? [entity] : this.database.values(entity, path.join('.'));
    };
  }

  /**
   * A name absent from the context is refused, while one present with null gives an empty list.
   * The value is fetched once, while reading.
   */
  private parameter(name: string): Operand {
    const [first, ...path] = name.split('.');
    if (!(first in this.context)) throw new Error(`no value for :${first}`);
    let value: any = this.context[first];
    for (const step of path) value = value?.[step];
    return () => (value == null ? [] : [value].flat());
  }

  private call(name: string): Operand {
    const values = [this.operand()];
    while (this.take(',')) values.push(this.operand());
    this.expect(')');
    switch (name.toUpperCase()) {
      case 'COALESCE':
        return (scope) => values.map((value) => value(scope)).find((found) => found.length) ?? [];
      case 'LOWER':
        return (scope) => values[0](scope).map((text) => String(text).toLowerCase());
      case 'UPPER':
        return (scope) => values[0](scope).map((text) => String(text).toUpperCase());
      default:
        throw new Error(`no function ${name}`);
    }
  }
}

/** Turns a domain into a test of one record; refuses, by name, what it doesn't understand. */
export function domainTest(
  text: string,
  database: Database,
  context: Record<string, unknown> = {},
): (entity: Entity) => Truth {
  try {
    // Reading is done once, so a malformed domain fails here before any record is tested.
    const condition = new DomainReader(text, database, context).read();
    return (entity) => condition({ self: entity });
  } catch (error) {
    throw new ServiceFailure('Domain not understood', `${text} (${(error as Error).message})`);
  }
}
