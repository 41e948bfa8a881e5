/*
 * Checks the plain, the checkbox and the grouped list with the same five rows. They stand in
 * falling order of their day: rows 1 and 2 on day 3, rows 3 and 4 on day 2, row 5 on day 1.
 * `renderRow` is a mock, so its calls tell how often rows are drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../elements/Text';
import { CheckboxScrollList } from './CheckboxScrollList';
import { GroupByScrollList } from './GroupByScrollList';
import { ScrollList } from './ScrollList';

type Row = { id: number; day: number };

const rows: Row[] = [3, 3, 2, 2, 1].map((day, index) => ({ id: index + 1, day }));
const renderRow = jest.fn(({ item }: { item: Row }) => <Text>{`row ${item.id}`}</Text>);

it('draws no row again while a search is running', async () => {
  await render(<ScrollList data={rows} renderItem={renderRow} isListEnd />);
  // Forgets the draws of the first render, so that only those caused by the loading flags are
  // counted.
  renderRow.mockClear();
  await screen.rerender(<ScrollList data={rows} renderItem={renderRow} loadingList />);
  await screen.rerender(<ScrollList data={rows} renderItem={renderRow} moreLoading />);
  expect(renderRow).not.toHaveBeenCalled();
});

it('keeps the ticks when the default list is built anew, and follows its changes', async () => {
  const onCheckedChange = jest.fn();
  const draw = (defaultItems: Row[]) => (
    <CheckboxScrollList
      data={rows}
      renderItem={renderRow}
      defaultCheckedItems={defaultItems}
      onCheckedChange={onCheckedChange}
    />
  );
  const getNbTicks = () => screen.queryAllByRole('checkbox', { checked: true }).length;
  await render(draw([]));
  await fireEvent.press(screen.getAllByRole('checkbox')[1]);
  // A new array with the same content: the tick that was set by hand has to survive it.
  await screen.rerender(draw([]));
  expect(getNbTicks()).toBe(1);
  // Now the content differs, so the default takes effect.
  await screen.rerender(draw([rows[1], rows[2]]));
  expect(getNbTicks()).toBe(2);
  // Its line is as wide as the list: a slip of the thumb must not change all rows.
  await fireEvent.press(screen.getByText('Select all'));
  expect(getNbTicks()).toBe(2);
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Select all' }));
  expect(onCheckedChange).toHaveBeenLastCalledWith(rows);
});

it('takes no "Select all" before there are rows', async () => {
  const onCheckedChange = jest.fn();
  await render(
    <CheckboxScrollList data={[]} renderItem={renderRow} onCheckedChange={onCheckedChange} />,
  );
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Select all' }));
  expect(onCheckedChange).not.toHaveBeenCalled();
});

it.each([true, false])('heads and ends each group once (pinned header: %s)', async (isPinned) => {
  // The condition compares a row with the one before it. The day falls at row 3 and again at row
  // 5, which makes three groups.
  await render(
    <GroupByScrollList
      data={rows}
      renderItem={renderRow}
      separatorCondition={(previous, row) => previous.day > row.day}
      fetchTopIndicator={({ day }) => ({ title: `day ${day}` })}
      fetchBottomIndicator={({ day }) => ({ text: `end ${day}` })}
      displayStickyIndicator={isPinned}
    />,
  );
  const texts = 'day 3,row 1,row 2,end 3,day 2,row 3,row 4,end 2,day 1,row 5,end 1';
  // The whole sequence is compared, so a heading that was drawn twice, such as a pinned copy
  // beside the one in the list, would fail here.
  expect(screen.getAllByText(/^(day|row|end) /).map((node) => node.props.children)).toEqual(
    texts.split(','),
  );
});

it('asks about rows that stand side by side when a search leaves fewer of them', async () => {
  const draw = (data: Row[]) => (
    <GroupByScrollList
      data={data}
      renderItem={renderRow}
      separatorCondition={(previous, row) => previous.day > row.day}
    />
  );
  await render(draw(rows));
  // The one row left has no neighbour. If the condition were still asked about a row that is gone,
  // reading its `day` would throw.
  await screen.rerender(draw(rows.slice(0, 1)));
  expect(screen.getAllByText(/^row /)).toHaveLength(1);
});
