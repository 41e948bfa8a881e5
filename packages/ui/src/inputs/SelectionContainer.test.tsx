import { fireEvent, render, screen } from '@testing-library/react-native';
import { SelectionContainer } from './SelectionContainer';

type Item = { id: number; name: string };
type Props = Partial<Parameters<typeof SelectionContainer<Item>>[0]>;

const getItems = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: index, name: `Item ${index}` }));

const handleSelect = jest.fn();

const getList = (props: Props) => (
  <SelectionContainer<Item>
    displayValue={({ name }) => name}
    handleSelect={handleSelect}
    {...props}
  />
);

const getRowCount = () => screen.queryAllByText(/^Item/).length;
const hasMoreResults = () => screen.queryByText('More results...') != null;

test.each([
  ['search, five items', { objectList: getItems(5) }, 5, false, 205],
  ['search, six items', { objectList: getItems(6) }, 4, true, 205],
  ['picker, six items', { objectList: getItems(6), isPicker: true }, 6, false, 205],
  ['picker, a long list', { objectList: getItems(300), isPicker: true }, 300, false, 205],
  [
    'picker with an empty row',
    { objectList: getItems(3), isPicker: true, emptyValue: true },
    3,
    false,
    165,
  ],
  ['no items', { objectList: [] }, 0, false, 45],
])('shows %s', async (_, props: Props, rows, more, height) => {
  await render(getList(props));
  expect(getRowCount()).toBe(rows);
  expect(hasMoreResults()).toBe(more);
  expect(screen.root).toHaveStyle({ height });
});

test('keeps the way to the full search when the results shrink', async () => {
  const { rerender } = await render(getList({ objectList: getItems(6) }));
  await rerender(getList({ objectList: getItems(3) }));
  expect(getRowCount()).toBe(3);
  expect(hasMoreResults()).toBe(true);
  expect(screen.root).toHaveStyle({ height: 165 });
});

test('marks the chosen items, and the empty row chooses nothing', async () => {
  await render(
    getList({
      objectList: getItems(3),
      isPicker: true,
      emptyValue: true,
      selectedItem: [undefined, { id: 0, name: 'as it was called before' }],
    }),
  );
  expect(screen.getByRole('button', { name: 'Item 0' })).toBeSelected();
  expect(screen.getByRole('button', { name: 'Item 1' })).not.toBeSelected();
  await fireEvent.press(screen.getByLabelText('-'));
  expect(handleSelect.mock.calls).toEqual([[]]);
});

test.each([
  [{}, 'No data available.'],
  [{ title: 'Products' }, 'No products available.'],
])('says what there is none of: %j', async (props, text) => {
  await render(getList(props));
  screen.getByText(text);
});
