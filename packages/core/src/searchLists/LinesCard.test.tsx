import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@yav/ui';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { LinesCard } from './LinesCard';

jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => true }));

type Line = { id: number; productName: string };

const LINES: Line[] = [
  { id: 1, productName: 'Bolt' },
  { id: 2, productName: 'Nut' },
];

const store = configureStore({
  reducer: { scanner: () => ({}), cameraScanner: () => ({}) },
});

const view = (props: Partial<ComponentProps<typeof LinesCard<Line>>> = {}) => (
  <Provider store={store}>
    <LinesCard<Line>
      objectList={LINES}
      handleSelect={() => {}}
      handleSearch={() => {}}
      displayLine={({ productName }) => productName}
      searchPlaceholder="Base_Search"
      actionTitle="Base_Add"
      scanKey="lines"
      onViewPress={() => {}}
      renderItem={({ productName }, index) => <Text>{`${productName} at ${index}`}</Text>}
      {...props}
    />
  </Provider>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('shows the line to go on with, and how many there are', async () => {
  await render(view({ numberOfItems: 0, filterLine: ({ id }) => id === 2 }));
  expect(screen.getByText('Nut at 1')).toBeTruthy();
  expect(screen.getByText('0')).toBeTruthy();

  await screen.rerender(view({ numberOfItems: null, filterLine: () => false }));
  expect(screen.getByText('Bolt at 0')).toBeTruthy();
  expect(screen.queryByText('0')).toBeNull();
});

test('opens the line that alone answers a search, never one that was there before', async () => {
  const handleSelect = jest.fn();
  const handleSearch = jest.fn();
  const props = { handleSelect, handleSearch };
  await render(view({ ...props, objectList: [LINES[0]] }));
  const field = screen.getByPlaceholderText('Base_Search');
  await fireEvent.changeText(field, 'Nut');
  expect(handleSearch).toHaveBeenLastCalledWith({ page: 0, searchValue: 'Nut' });
  expect(handleSelect).not.toHaveBeenCalled();

  await screen.rerender(view({ ...props, objectList: [LINES[1]] }));
  await act(() => jest.advanceTimersByTime(100));
  expect(handleSelect.mock.calls).toEqual([[LINES[1]]]);
  expect(field.props.value ?? '').toBe('');
});
