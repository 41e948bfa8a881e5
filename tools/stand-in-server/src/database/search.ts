/*
 * Finds the records of a model that meet a query, sorts them and cuts out one page. The domain is
 * read once; then only unarchived records stay for which criteria and domain are both exactly
 * true, so an unknown answer leaves a record out. The total is counted before the page is cut.
 */
import { type CriteriaGroup, meetsCriteria } from './criteria.ts';
import type { Database, Entity } from './Database.ts';
import { domainTest } from './domain.ts';
import type { Translations } from './recordReply.ts';

export type SearchQuery = {
  data?: CriteriaGroup & {
    _domain?: string | null;
    _domainContext?: Record<string, unknown> | null;
  };
  fields?: string[];
  sortBy?: string[] | null;
  limit?: number | null;
  offset?: number;
  translate?: boolean;
};

/**
 * Base sensitivity ignores case and accents, so "Shop" and "shop" tie.
 */
const collator = new Intl.Collator('en', { sensitivity: 'base' });

function compareValues(left: any, right: any): number {
  // Missing values come last: null against 5 gives 1 - 0. A descending key turns the sign and puts
  // them first.
  if (left == null || right == null) return Number(left == null) - Number(right == null);
  if (typeof left === 'string' && typeof right === 'string') return collator.compare(left, right);
  return Number(left) - Number(right);
}

function sort(
  database: Database,
  entities: Entity[],
  sortBy: string[],
  texts: Translations,
): Entity[] {
  const keys = sortBy.map((key) => ({
    field: key.replace(/^-/, ''),
    sign: /^-/.test(key) ? -1 : 1,
  }));
  // Values are looked up once per record, not at each comparison.
  const rows = entities.map((entity) => ({
    entity,
    values: keys.map(({ field }) => {
      const value: any = database.values(entity, field)[0];
      return value?.record ? value.record.id : (texts[value] ?? value);
    }),
  }));
  rows.sort((left, right) => {
    for (const [index, { sign }] of keys.entries()) {
      const order = sign * compareValues(left.values[index], right.values[index]);
      if (order !== 0) return order;
    }
    // Ties fall back to the id, so that successive pages neither repeat nor skip a record.
    return left.entity.record.id - right.entity.record.id;
  });
  return rows.map((row) => row.entity);
}

/**
 * The page of records that a search asks for, with the number of all that match. Texts are found
 * and sorted as the user reads them.
 */
export function search(
  database: Database,
  model: string,
  query: SearchQuery,
  texts: Translations = {},
) {
  const { _domain: domain, _domainContext: context, ...criteria } = query.data ?? {};
  const inDomain = domain ? domainTest(domain, database, context ?? {}) : () => true;
  const matching = database
    .all(model)
    .filter((record) => !record.archived)
    .map((record) => ({ model, record }))
    .filter(
      (entity) =>
        meetsCriteria(database, entity, criteria, texts) === true && inDomain(entity) === true,
    );
  const sorted = sort(database, matching, query.sortBy ?? ['id'], texts);
  const offset = query.offset ?? 0;
  // No limit given means 40, and an explicit null means no limit.
  const limit = query.limit === undefined ? 40 : query.limit;
  return {
    entities: limit === null ? sorted.slice(offset) : sorted.slice(offset, offset + limit),
    total: matching.length,
  };
}
