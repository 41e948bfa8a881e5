/*
 * Checks `search` on a small set of records: criteria, domains, sorting with paging, and refusals.
 * Criteria and domains are tables of cases, each turned into a test of its own that compares the
 * ids found, in order. All cases share the same records, so adding or changing one can alter the
 * expected ids of many.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { modules } from '../modules/modules.ts';
import { models } from '../modules/stock/models.ts';
import { loadSchema } from '../suite/loadSchema.ts';
import type { CriteriaGroup } from './criteria.ts';
import { Database } from './Database.ts';
import { search } from './search.ts';

/**
 * Relations are given as ids. The gaps matter: location 3 has no company, and the others lack
 * `isNotInCalculStock`, which gives the cases on missing values something to find.
 */
const database = new Database(loadSchema(modules), {
  [models.Company]: [
    { id: 1, name: 'Nantes' },
    { id: 2, name: 'Bristol' },
  ],
  [models.User]: [{ id: 7, code: 'tom', roles: [1] }],
  [models.Role]: [{ id: 1, permissions: [3] }],
  [models.Permission]: [
    { id: 3, object: 'stock' },
    { id: 4, object: 'sale' },
  ],
  [models.StockLocation]: [
    { id: 1, name: 'Main Warehouse', typeSelect: 1, company: 1 },
    { id: 2, name: 'Shop', typeSelect: 1, company: 2, parentStockLocation: 1 },
    { id: 3, name: 'Repairs', typeSelect: 2, isNotInCalculStock: true },
    { id: 4, name: 'shopfront', typeSelect: 3, company: 1 },
  ],
  [models.Partner]: [
    { id: 1, name: 'Both', companySet: [1, 2] },
    { id: 2, name: 'None', companySet: [] },
    { id: 3, name: 'Other', companySet: [2] },
  ],
});

/**
 * Keeps the order that `search` returns, so the assertions cover sorting as well; without `sortBy`
 * that is by id.
 */
const idsOf = (model: string, query: Parameters<typeof search>[2]) =>
  search(database, model, query).entities.map(({ record }) => record.id);

const is = (fieldName: string, operator: string, value?: unknown) => ({
  fieldName,
  operator,
  value,
});

/**
 * In `!=`, location 3 has no company, so its answer is unknown and only 2 remains. In the dotted
 * case, location 2 has parent 1, whose company Nantes contains "nan". In the nested groups, the
 * `OR` keeps 2 and 4, and the `not` then drops 4, "shopfront".
 */
const criteriaCases: Array<[string, CriteriaGroup, number[]]> = [
  ['no condition', {}, [1, 2, 3, 4]],
  ['empty groups', { criteria: [{ operator: 'or', criteria: [] }] }, [1, 2, 3, 4]],
  ['=', { criteria: [is('typeSelect', '=', '1')] }, [1, 2]],
  ['= on a flag never set', { criteria: [is('isNotInCalculStock', '=', false)] }, [1, 2, 4]],
  ['!= leaves out missing values', { criteria: [is('company.id', '!=', 1)] }, [2]],
  ['like in any case', { criteria: [is('name', 'like', 'SHOP')] }, [2, 4]],
  ['in', { criteria: [is('id', 'in', [1, 3])] }, [1, 3]],
  ['notIn', { criteria: [is('id', 'notIn', [1, 3])] }, [2, 4]],
  ['between', { criteria: [{ ...is('id', 'between', 2), value2: 3 }] }, [2, 3]],
  ['> and <=', { criteria: [is('typeSelect', '>', 1), is('typeSelect', '<=', 2)] }, [3]],
  ['< and >=', { criteria: [is('id', '>=', 2), is('id', '<', 4)] }, [2, 3]],
  ['isNull', { criteria: [is('company', 'isNull')] }, [3]],
  ['notNull', { criteria: [is('parentStockLocation', 'notNull')] }, [2]],
  ['dotted names', { criteria: [is('parentStockLocation.company.name', 'like', 'nan')] }, [2]],
  [
    'nested groups',
    {
      criteria: [
        { operator: 'OR', criteria: [is('company.id', '=', 2), is('typeSelect', '=', 3)] },
        { operator: 'not', criteria: [is('name', 'like', 'front')] },
      ],
    },
    [2],
  ],
];

for (const [name, data, expected] of criteriaCases) {
  test(`criteria: ${name}`, () =>
    assert.deepEqual(idsOf(models.StockLocation, { data }), expected));
}

test('pages after sorting by several keys, and counts all', () => {
  // Descending types put 4 (type 3) before 3 (type 2); 1 and 2 share type 1, so their names
  // decide.
  const sortBy = ['-typeSelect', 'name'];
  assert.deepEqual(idsOf(models.StockLocation, { sortBy }), [4, 3, 1, 2]);
  // The page holds the last two records, while the total still counts all four.
  const page = search(database, models.StockLocation, { sortBy, limit: 2, offset: 2 });
  assert.deepEqual([page.total, page.entities.map(({ record }) => record.id)], [4, [1, 2]]);
});

const company = { id: 2 };
/**
 * Partner 2 passes the first domain by its empty set, 1 and 3 by membership. `'shop%'` finds 2 and
 * 4 in any case, and the NOT drops 4 for its type 3. The subquery goes from user 7 through role 1
 * to permission 3.
 */
const domainCases: Array<
  [model: string, domain: string, context: Record<string, unknown>, number[]]
> = [
  [
    models.Partner,
    'self.companySet IS EMPTY OR :company MEMBER OF self.companySet',
    { company },
    [1, 2, 3],
  ],
  [
    models.Partner,
    '(:company member of self.companySet) AND (self.name = :name)',
    { company, name: 'Other' },
    [3],
  ],
  [models.StockLocation, 'COALESCE(self.isNotInCalculStock, FALSE) = FALSE', {}, [1, 2, 4]],
  [models.StockLocation, "self.name LIKE 'shop%' AND NOT self.typeSelect IN (2, 3)", {}, [2]],
  [
    models.Permission,
    'self IN (SELECT p FROM User u join u.roles r join r.permissions p WHERE u.id = :userId)',
    { userId: 7 },
    [3],
  ],
];

for (const [model, _domain, _domainContext, expected] of domainCases) {
  test(`domain: ${_domain}`, () =>
    assert.deepEqual(idsOf(model, { data: { _domain, _domainContext } }), expected));
}

test('refuses what it does not understand, by name', () => {
  // Each fails at another point: `SOUNDS` is no comparison, `:unknown` isn't in the context, and a
  // `2` is left over.
  for (const domain of ['self.name SOUNDS LIKE :x', 'self.id = :unknown', 'self.id = 1 2']) {
    assert.throws(
      () => idsOf(models.Partner, { data: { _domain: domain } }),
      (error: Error) => error.message.includes(domain),
    );
  }
  const data = { criteria: [is('name', 'resembles', 'x')] };
  assert.throws(() => idsOf(models.Partner, { data }), /resembles/);
});
