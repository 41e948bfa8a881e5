import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Module } from '../modules/Module';
import { createRecordFetch } from '../store/createRecordFetch';
import { createServerSlice } from '../store/createServerSlice';
import { renderInApp } from '../testing/renderInApp';
import { found } from '../testing/serveRequests';
import { uncheckedText } from '../translations/TextTable';
import { useStoredRecord } from './useStoredRecord';

type Lead = { id: number; name?: string };

const fetchLead = createRecordFetch<Lead, 'leadId'>('leads/fetch', {
  model: 'db.Lead',
  fieldKey: 'lead',
  idName: 'leadId',
  action: uncheckedText('fetch lead'),
});
const leads = createServerSlice('leads', { records: { lead: { action: fetchLead } } });

function NextLead() {
  const { record, hasFailed } = useStoredRecord<Lead>(leads.places.lead, 2);
  return <Text>{record?.name ?? (hasFailed ? 'Failed' : 'Loading')}</Text>;
}

test('a record opens though what was written on the one before is read again meanwhile', async () => {
  const answers: (() => void)[] = [];
  const answerLate = (lead: Lead) => () =>
    new Promise((resolve) => answers.push(() => resolve(found(lead))));
  const { store, requests } = await renderInApp(<NextLead />, {
    modules: [{ name: 'app-leads', reducers: { leads } } as unknown as Module],
    server: {
      'POST Lead/1/fetch': answerLate({ id: 1, name: 'Emily' }),
      'POST Lead/2/fetch': answerLate({ id: 2, name: 'Antoine' }),
    },
  });
  await act(async () => void store.dispatch(fetchLead({ leadId: 1, isWritten: true }) as any));
  const reads = () => requests.map(({ url }) => url.match(/Lead\/(\d)/)?.[1]);
  expect(reads()).toEqual(['2', '1']);

  await act(async () => answers.shift()?.());
  expect(screen.getByText('Loading')).toBeOnTheScreen();
  await act(async () => answers.pop()?.());
  expect(screen.getByText('Antoine')).toBeOnTheScreen();
  await act(async () => answers.pop()?.());
  expect(screen.getByText('Antoine')).toBeOnTheScreen();
  expect(reads()).toEqual(['2', '1', '2']);
});
