import { mergeModuleModels } from '@yav/core';
import { serveRequests } from '@yav/core/testing';
import { QualityModule } from '../QualityModule';
import { searchControlEntryApi } from './controlEntrySlice';

/** The phone's, wherever it is. */
const midnight = (day: string) => new Date(`${day}T00:00`).toISOString();

test.each([
  ['nothing', {}, []],
  ['mine, without a user', { isInspector: true }, []],
  ['mine', { isInspector: true, userId: 3 }, [{ fieldName: 'inspector.id', value: 3 }]],
  [
    'statuses in their order',
    { selectedStatus: [{ key: 2 }, { key: 1 }] },
    [{ operator: 'OR', criteria: [{ value: 2 }, { value: 1 }] }],
  ],
  [
    'a day with both midnights',
    { date: '2026-02-28' },
    [
      { operator: '>=', value: midnight('2026-02-28') },
      { operator: '<=', value: midnight('2026-03-01') },
    ],
  ],
])('searches %s', async (_, search, expected) => {
  mergeModuleModels([QualityModule]);
  const requests = serveRequests({});
  await searchControlEntryApi(search);
  const { criteria } = requests.at(-1)!.body.data.criteria[0];
  expect(criteria).toMatchObject([...expected, { operator: 'or', criteria: [] }]);
});
