import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Module } from '../modules/Module';
import { createRecordSearch } from '../store/createRecordSearch';
import { createServerSlice } from '../store/createServerSlice';
import { found, renderInApp } from '../testing';
import { createRecordChoice } from './createRecordChoice';
import { useWholeList } from './useWholeList';

const fetchKinds = createRecordSearch('kind/fetchKinds', {
  model: 'db.Kind',
  fieldKey: 'kind',
  action: 'Base_Search',
});
const kinds = createServerSlice('kind', {
  records: { kindList: { action: fetchKinds, empty: [] } },
});
const modules: Module[] = [
  { name: 'kinds', reducers: { kind: kinds } as Module['reducers'], models: { objectFields: {} } },
];

const Kinds = () => <Text>{useWholeList(kinds.places.kindList).map(({ name }) => name)}</Text>;

let isReachable = false;
const server = {
  'POST db.Kind/search': async () => {
    if (!isReachable) throw undefined;
    return found({ id: 1, name: 'Hint' });
  },
};
beforeEach(() => {
  isReachable = false;
});

test('what could not be read is read when the user comes back, and only then', async () => {
  const { requests, navigation } = await renderInApp(<Kinds />, { modules, server });
  const leaveAndReturn = async () => {
    await act(async () => navigation.navigate('UserScreen'));
    await act(async () => navigation.goBack());
  };
  await waitFor(() => expect(requests).toHaveLength(1));
  isReachable = true;
  await leaveAndReturn();
  await screen.findByText('Hint');
  await leaveAndReturn();
  expect(requests.filter(({ url }) => url.includes('db.Kind'))).toHaveLength(2);
});

test('a field whose records could not be read asks for them when it is opened', async () => {
  const KindChoice = createRecordChoice(kinds.places.kindList);
  const { requests } = await renderInApp(<KindChoice title="Kind" />, { modules, server });
  await waitFor(() => expect(requests).toHaveLength(1));
  await userEvent.press(screen.getByLabelText('Kind'));
  await screen.findByText('This could not be loaded.');
  await userEvent.press(screen.getByLabelText('Kind'));
  isReachable = true;
  await userEvent.press(screen.getByLabelText('Kind'));
  await screen.findByText('Hint');
});
