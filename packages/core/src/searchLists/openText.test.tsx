import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { QuantityCard } from '@yav/ui';
import { useState } from 'react';
import type { Module } from '../modules/Module';
import { SaveButton } from '../screens/SaveButton';
import { createRecordSearch } from '../store/createRecordSearch';
import { createServerSlice } from '../store/createServerSlice';
import { SavedFields } from '../store/SavedFields';
import { found, renderInApp } from '../testing';
import { uncheckedText } from '../translations/TextTable';
import type { ServerRecord } from '../values/records';
import { createRecordPicker } from './createRecordPicker';

const mockToast = jest.fn();
jest.mock('../device/showToastMessage', () => ({
  showToastMessage: ({ text2 }: { text2: string }) => mockToast(text2),
}));

const searchShelves = createRecordSearch('shelf/search', {
  model: 'db.Shelf',
  fieldKey: 'shelf',
  action: 'Base_Search',
});
const shelves = createServerSlice('shelf', { lists: { shelfList: { action: searchShelves } } });
const ShelfPicker = createRecordPicker({
  place: shelves.places.shelfList,
  display: ({ name }) => name,
  title: uncheckedText('Shelf'),
});
const modules: Module[] = [
  {
    name: 'shelves',
    reducers: { shelf: shelves } as Module['reducers'],
    models: { objectFields: {}, searchFields: { shelf: ['name'] } },
  },
];

const write = jest.fn((shelf: ServerRecord | null) => ({ type: 'line/write', shelf }));

const Line = () => {
  const [shelf, setShelf] = useState<ServerRecord | null>(null);
  return (
    <SavedFields>
      <ShelfPicker defaultValue={shelf} onChange={setShelf} />
      <QuantityCard labelQty="Quantity" editable defaultValue={1} />
      <SaveButton title="Validate" write={() => write(shelf)} />
    </SavedFields>
  );
};

test('a save waits for the search that chooses a record, and keeps a text that names none', async () => {
  let answer = (_: object) => {};
  const slowAnswer = () =>
    new Promise<object>((resolve) => {
      answer = resolve;
    });
  await renderInApp(<Line />, { modules, server: { 'POST db.Shelf/search': slowAnswer } });
  const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Shelf'), text);
  const validate = () => userEvent.press(screen.getByText('Validate'));

  await type('Nowhere');
  await validate();
  expect(mockToast).not.toHaveBeenCalled();
  answer(found());
  await waitFor(() =>
    expect(mockToast).toHaveBeenCalledWith(expect.stringMatching(/^Shelf holds a text/)),
  );

  await type('B-01');
  await validate();
  expect(write).not.toHaveBeenCalled();
  answer(found({ id: 4, name: 'B-01' }));
  await waitFor(() => expect(write.mock.calls).toEqual([[{ id: 4, name: 'B-01' }]]));
  expect(mockToast).toHaveBeenCalledTimes(1);
});

test('a save searches for what was typed without a network', async () => {
  write.mockClear();
  let isReachable = false;
  const search = async () => {
    if (!isReachable) throw undefined;
    return found({ id: 4, name: 'B-01' });
  };
  const { requests } = await renderInApp(<Line />, {
    modules,
    server: { 'POST db.Shelf/search': search },
  });
  await fireEvent.changeText(screen.getByPlaceholderText('Shelf'), 'B-01');
  await waitFor(() => expect(requests.length).toBeGreaterThan(1));
  isReachable = true;
  await userEvent.press(screen.getByText('Validate'));
  await waitFor(() => expect(write.mock.calls).toEqual([[{ id: 4, name: 'B-01' }]]));
});

test('a save is held back by a quantity that is no number, until it is one', async () => {
  write.mockClear();
  await renderInApp(<Line />, { modules });
  const type = async (text: string) => {
    await fireEvent.changeText(screen.getByLabelText('Quantity'), text);
    await fireEvent(screen.getByLabelText('Quantity'), 'blur');
    await userEvent.press(screen.getByText('Validate'));
  };
  await type('124.00.5');
  expect(mockToast).toHaveBeenLastCalledWith('Quantity must be a number');
  expect(write).not.toHaveBeenCalled();
  await type('124.5');
  expect(write).toHaveBeenCalledTimes(1);
});
