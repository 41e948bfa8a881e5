import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Button } from '@yav/ui';
import { type ReactElement, useState } from 'react';
import { Text } from 'react-native';
import type { Module } from '../modules/Module';
import { createRecordFetch } from '../store/createRecordFetch';
import { createServerSlice } from '../store/createServerSlice';
import { useSaveOnce } from '../store/useSaveOnce';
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

function ShownLead({ id }: { id: number }) {
  const { record, hasFailed } = useStoredRecord<Lead>(leads.places.lead, id);
  return <Text>{record?.name ?? (hasFailed ? 'Failed' : 'Loading')}</Text>;
}

/** A server that answers when the test says so. */
async function open(element: ReactElement) {
  const answers: (() => void)[] = [];
  const answerLate = (lead: Lead) => () =>
    new Promise((resolve) => answers.push(() => resolve(found(lead))));
  const screens = { ChangeScreen: { title: '', component: Change } };
  const { requests, ...view } = await renderInApp(element, {
    modules: [{ name: 'app-leads', reducers: { leads }, screens } as unknown as Module],
    server: {
      'POST Lead/1/fetch': answerLate({ id: 1, name: 'Emily' }),
      'POST Lead/2/fetch': answerLate({ id: 2, name: 'Antoine' }),
    },
  });
  return { ...view, answers, reads: () => requests.map(({ url }) => url.match(/Lead\/(\d)/)?.[1]) };
}

test('a record opens though what was written on the one before is read again meanwhile', async () => {
  const { store, answers, reads } = await open(<ShownLead id={2} />);
  await act(async () => void store.dispatch(fetchLead({ leadId: 1, isWritten: true }) as any));
  expect(reads()).toEqual(['2', '1']);

  await act(async () => answers.shift()?.());
  expect(screen.getByText('Loading')).toBeOnTheScreen();
  await act(async () => answers.pop()?.());
  expect(screen.getByText('Antoine')).toBeOnTheScreen();
  await act(async () => answers.pop()?.());
  expect(screen.getByText('Antoine')).toBeOnTheScreen();
  expect(reads()).toEqual(['2', '1', '2']);
});

function Leads() {
  const [id, setId] = useState(1);
  return (
    <>
      <ShownLead id={id} />
      <Text onPress={() => setId(2)}>Next</Text>
    </>
  );
}

test('who goes on to the next record on the same screen has no other read again', async () => {
  const { answers, reads } = await open(<Leads />);
  await userEvent.press(screen.getByText('Next'));
  while (answers.length > 0 && reads().length < 9) await act(async () => answers.shift()?.());
  expect(screen.getByText('Antoine')).toBeOnTheScreen();
  expect(reads()).toEqual(['1', '2']);
});

let endChange = () => {};
const change = () =>
  new Promise<void>((resolve) => {
    endChange = resolve;
  });
const Change = () => <Button title="Change" onPress={useSaveOnce(change).save} />;

test('a record is read again once the change has ended that its user has gone back before', async () => {
  const { navigation, answers, reads } = await open(<ShownLead id={1} />);
  await act(async () => answers.shift()?.());
  await act(async () => navigation.navigate('ChangeScreen'));
  await userEvent.press(screen.getByRole('button', { name: 'Change' }));
  await act(async () => navigation.goBack());
  await waitFor(() => expect(reads()).toEqual(['1', '1']));
  await act(async () => answers.shift()?.());
  await act(async () => endChange());
  expect(reads()).toEqual(['1', '1', '1']);
});
