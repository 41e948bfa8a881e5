import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from '@yav/ui';
import { useState } from 'react';
import type { Module } from '../modules/Module';
import { getEqualityCriteria } from '../server/getEqualityCriteria';
import { createRecordSearch } from '../store/createRecordSearch';
import { createServerSlice } from '../store/createServerSlice';
import { found, renderInApp } from '../testing';
import { uncheckedText } from '../translations/TextTable';
import type { ServerRecord } from '../values/records';
import { createRecordPicker } from './createRecordPicker';

type OfRoom = { roomId?: number };

const searchShelves = createRecordSearch<ServerRecord, OfRoom>('shelf/search', {
  model: 'db.Shelf',
  fieldKey: 'shelf',
  getCriteria: ({ roomId }) => getEqualityCriteria({ 'room.id': roomId }),
  action: 'Base_Search',
});
const shelves = createServerSlice('shelf', { lists: { shelfList: { action: searchShelves } } });
const ShelfPicker = createRecordPicker<ServerRecord, OfRoom>({
  place: shelves.places.shelfList,
  display: ({ name }) => name,
  title: uncheckedText('Shelf'),
  useSearch: ({ roomId }) => ({ roomId }),
});

/** Each press opens the field anew, or limits the one that is there. */
function Visits({ isNewField }: { isNewField: boolean }) {
  const [rooms, setRooms] = useState<(number | undefined)[]>([1]);
  return (
    <>
      <ShelfPicker key={isNewField ? rooms.length : 0} roomId={rooms.at(-1)} />
      <Text onPress={() => setRooms([...rooms, 1])}>Same room</Text>
      <Text onPress={() => setRooms([...rooms, 2])}>Other room</Text>
      <Text onPress={() => setRooms([...rooms, undefined])}>Any room</Text>
    </>
  );
}

const modules: Module[] = [
  {
    name: 'shelves',
    reducers: { shelf: shelves } as Module['reducers'],
    models: { objectFields: {}, searchFields: { shelf: ['name'] } },
  },
];

const findShelves = ({ body }: { body: object }) => {
  const question = JSON.stringify(body);
  if (question.includes('A2')) return found({ id: 2, name: 'A2' });
  const room = question.includes('"value":1') ? 'A' : 'B';
  return found({ id: 1, name: `${room}1` }, { id: 2, name: `${room}2` });
};

test.each([
  ['with a text', { roomId: 1, searchValue: 'A2' }],
  ['for another room', { roomId: 2 }],
])('offers what its own search has brought, whoever has searched %s since', async (_, search) => {
  const { requests, store } = await renderInApp(<ShelfPicker roomId={1} />, {
    modules,
    server: { 'POST db.Shelf/search': findShelves },
  });
  await waitFor(() => expect(requests).toHaveLength(1));
  await act(async () => store.dispatch(searchShelves(search)));
  await fireEvent(screen.getByPlaceholderText('Shelf'), 'focus');
  expect(screen.getAllByText(/^[AB]\d$/).map(({ props }) => props.children)).toEqual(['A1', 'A2']);
  expect(requests).toHaveLength(2);
});

test('searches again when the user comes to it after a failure', async () => {
  let isOffline = true;
  const { requests } = await renderInApp(<ShelfPicker roomId={1} />, {
    modules,
    server: {
      'POST db.Shelf/search': (request) => {
        if (isOffline) throw new Error('Network');
        return findShelves(request);
      },
    },
  });
  await waitFor(() => expect(requests).toHaveLength(1));
  await act(async () => {});
  isOffline = false;
  await fireEvent(screen.getByPlaceholderText('Shelf'), 'focus');
  expect(await screen.findByText('A1')).toBeTruthy();
});

test('searches again when the user comes to it after a look at another screen, not before', async () => {
  const { requests, navigation } = await renderInApp(<ShelfPicker roomId={1} />, {
    modules,
    server: { 'POST db.Shelf/search': findShelves },
  });
  await waitFor(() => expect(requests).toHaveLength(1));
  await act(async () => navigation.navigate('UserScreen'));
  const before = requests.length;
  await act(async () => navigation.goBack());
  expect(requests).toHaveLength(before);
  for (const _touch of [1, 2]) await fireEvent(screen.getByPlaceholderText('Shelf'), 'focus');
  expect(requests).toHaveLength(before + 1);
});

test.each([
  ['a new field', true],
  ['a field whose limits change', false],
])('%s offers what was read for the same search, and for no other one', async (_, isNewField) => {
  const answers = [findShelves];
  const keepSilent = () => new Promise(() => {});
  const { requests } = await renderInApp(<Visits isNewField={isNewField} />, {
    modules,
    server: { 'POST db.Shelf/search': (request) => (answers.pop() ?? keepSilent)(request) },
  });
  await waitFor(() => expect(requests).toHaveLength(1));
  const visit = async (name: string) => {
    await fireEvent.press(screen.getByText(name));
    await fireEvent(screen.getByPlaceholderText('Shelf'), 'focus');
  };
  await visit('Same room');
  expect(screen.getByText('A1')).toBeTruthy();
  await visit('Other room');
  expect(screen.queryByText('A1')).toBeNull();
});

test('all results are searched once where the search has failed that a wider limit began', async () => {
  const fail = () => Promise.reject(new Error('No network'));
  const fullPage = Array.from({ length: 10 }, (_, id) => ({ id, name: `A${id}` }));
  const answers = [...Array(9).fill(fail), () => found(...fullPage)];
  const { requests } = await renderInApp(<Visits isNewField={false} />, {
    modules,
    server: { 'POST db.Shelf/search': () => answers.pop()?.() ?? new Promise(() => {}) },
  });
  await waitFor(() => expect(requests).toHaveLength(1));
  await fireEvent.press(screen.getByText('Any room'));
  await fireEvent.press(screen.getByLabelText('Search'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(requests).toHaveLength(4);
});

test('says where it could not search, in place of having found nothing', async () => {
  await renderInApp(<ShelfPicker roomId={3} />, {
    modules,
    server: { 'POST db.Shelf/search': () => Promise.reject(new Error('No network')) },
  });
  await fireEvent(screen.getByPlaceholderText('Shelf'), 'focus');
  expect(await screen.findByText('This could not be loaded.')).toBeTruthy();
});
