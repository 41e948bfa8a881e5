/*
 * Checks the requests that searches and fetches produce. `post` is replaced by a spy for the whole
 * file, so nothing is sent and the tests read the bodies from its recorded calls. `beforeEach`
 * clears those calls and sets the field tables afresh. The default page size outlives a test, so
 * whoever changes it must set it back.
 */
import { httpApiProvider } from './HttpApiProvider';
import { getModelApi } from './modelApiProvider';
import { getObjectFields, getSearchCriterias, objectFieldsProvider } from './ObjectFieldsProvider';
import {
  createStandardFetch,
  createStandardSearch,
  requestBuilder,
  type StandardSearchOptions,
} from './RequestBuilder';
import { schemaContructor as schema } from './schemaContructor';

const MODEL = 'com.app.Move';
const post = jest.spyOn(httpApiProvider, 'post').mockResolvedValue({ status: 200 });

beforeEach(() => {
  // Forgets the recorded calls but keeps the mocked answer.
  post.mockClear();
  objectFieldsProvider.init({
    objectFields: {
      move: schema.object({
        name: schema.string(),
        partner: schema.subObject('fullName', { city: schema.subObject('name') }),
        company: schema.subObject(),
        lines: schema.array().of(schema.subObject('name')),
      }),
    },
    searchFields: { move: ['name', 'partner.fullName'] },
    sortFields: { move: ['-date'] },
  });
});

/**
 * Sends a search and gives the body of its request. It reads the call without waiting, so the
 * search has to reach `post` synchronously.
 */
function searchBody(options: Partial<StandardSearchOptions>) {
  void createStandardSearch({ model: MODEL, fieldKey: 'move', ...options });
  return post.mock.lastCall![0].data as any;
}

test('a schema gives the names that the server is asked for', () => {
  // The order counts too: each relation comes right before its own fields. `company` names no
  // fields and `lines` is an array, so both appear by name alone.
  expect(getObjectFields('move')).toEqual([
    'name',
    'partner',
    'partner.fullName',
    'partner.city',
    'partner.city.name',
    'company',
    'lines',
  ]);
  expect(getObjectFields('unknown')).toEqual([]);
});

test('a search text is looked for in each search field', () => {
  expect(getSearchCriterias('move', 'ann')).toEqual({
    operator: 'or',
    criteria: [
      { fieldName: 'name', operator: 'like', value: 'ann' },
      { fieldName: 'partner.fullName', operator: 'like', value: 'ann' },
    ],
  });
  // A blank text and a key without search fields both end in an empty group.
  for (const [key, text] of [
    ['move', ' '],
    ['unknown', 'ann'],
  ]) {
    expect(getSearchCriterias(key, text)).toEqual({ operator: 'or', criteria: [] });
  }
});

test('a search names its fields and asks for one page', () => {
  // Differs from the usual 10, so that the limit below can only come from the configured size.
  requestBuilder.init(20);
  const conditions = [{ operator: 'OR' as const, criteria: [] }];
  // The conditions are wrapped in one `and` group. Page 2 of 20 records starts at offset 40.
  expect(searchBody({ criteria: conditions, sortKey: 'move', page: 2 })).toEqual({
    data: { criteria: [{ operator: 'and', criteria: conditions }] },
    fields: getObjectFields('move'),
    sortBy: ['-date'],
    limit: 20,
    offset: 40,
    translate: true,
  });
  expect(post).toHaveBeenLastCalledWith(
    expect.objectContaining({ url: '/ws/rest/com.app.Move/search' }),
  );
  // The next test expects the default of 10.
  requestBuilder.init(10);
});

// The offset is page times size: page 3 of size 1 starts at 3. With null there are no pages, so
// page 3 is ignored and the offset stays 0.
test.each([
  ['no page size: the configured one', {}, { limit: 10, offset: 0, sortBy: ['id'] }],
  ['null: all records', { numberElementsByPage: null, page: 3 }, { limit: null, offset: 0 }],
  ['one: a page like any other', { numberElementsByPage: 1, page: 3 }, { limit: 1, offset: 3 }],
  ['zero: only the total', { numberElementsByPage: 0 }, { limit: 0, offset: 0 }],
])('a page size of %s', (_case, options, expected) => {
  // Compares only the properties that a case names, so `sortBy` is checked in the first case
  // alone.
  expect(searchBody(options)).toMatchObject(expected);
});

/**
 * A record with an empty set of companies belongs to every company, so it passes as well.
 */
const OF_COMPANY = 'self.companySet IS EMPTY OR :company MEMBER OF self.companySet';

// A single company field is limited through criteria, which let records without a company through.
// A set of companies needs a domain instead. When the caller has a domain too, the two are joined
// by AND and their contexts merged. Each needs its parentheses: AND binds tighter than OR, so
// without them the caller's domain would limit only the second half of the company condition.
test.each<[string, Partial<StandardSearchOptions>, object]>([
  [
    'a company field',
    { companyId: 4 },
    {
      criteria: [
        {
          operator: 'and',
          criteria: [
            {
              operator: 'or',
              criteria: [
                { fieldName: 'company', operator: 'isNull' },
                { fieldName: 'company.id', operator: '=', value: 4 },
              ],
            },
          ],
        },
      ],
    },
  ],
  [
    'a set of companies',
    { companyId: 4, isCompanyM2M: true },
    { _domain: OF_COMPANY, _domainContext: { company: { id: 4 } } },
  ],
  [
    'a domain',
    { domain: 'self.id = :id', domainContext: { id: 2 } },
    { _domain: 'self.id = :id', _domainContext: { id: 2 } },
  ],
  [
    'both',
    { companyId: 4, isCompanyM2M: true, domain: 'self.id = :id', domainContext: { id: 2 } },
    {
      _domain: `(${OF_COMPANY}) AND (self.id = :id)`,
      _domainContext: { company: { id: 4 }, id: 2 },
    },
  ],
])('a search limited by %s', (_case, options, data) => {
  expect(searchBody(options).data).toMatchObject(data);
});

test('reads go by the registered channel when asked to', () => {
  // Spies on the registered channel itself, so the calls below must be given this same object.
  const search = jest.spyOn(getModelApi(), 'search').mockResolvedValue({});
  const fetch = jest.spyOn(getModelApi(), 'fetch').mockResolvedValue({});
  void createStandardSearch({ model: MODEL, fieldKey: 'move', provider: 'model' });
  void createStandardFetch({ model: MODEL, fieldKey: 'move', id: 5, provider: 'model' });
  // `translate` is part of the direct request only, and the channel gets its query without it.
  expect(search.mock.lastCall![0].query).not.toHaveProperty('translate');
  expect(fetch.mock.lastCall![0]).toMatchObject({ modelName: MODEL, id: 5 });
  expect(post).not.toHaveBeenCalled();
});

test('a fetch names fields and related fields, and nothing is sent without a model', () => {
  // An unknown field key still sends the request, with an empty list of fields. Only an empty key
  // or model holds it back, as the last checks show.
  void createStandardFetch({
    model: MODEL,
    fieldKey: 'none',
    id: 5,
    relatedFields: { line: ['a'] },
  });
  expect(post).toHaveBeenCalledWith({
    url: '/ws/rest/com.app.Move/5/fetch',
    data: { fields: [], related: { line: ['a'] }, translate: true },
    isRead: true,
  });
  expect(createStandardSearch({ model: '', fieldKey: 'move' })).toBeNull();
  expect(createStandardFetch({ model: MODEL, fieldKey: '', id: 5 })).toBeNull();
  // The one call is the fetch above; the two that gave null sent nothing.
  expect(post).toHaveBeenCalledTimes(1);
});
