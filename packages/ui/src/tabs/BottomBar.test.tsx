/*
 * Checks how the bar names its items, which view it draws after presses, and how an item marked as
 * active takes over the selection.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { BottomBar } from './BottomBar';
import { type BottomBarItem, getVisibleItems } from './bottomBarItems';

const view = (name: string, more?: Partial<BottomBarItem>): BottomBarItem => ({
  iconName: 'check',
  title: name,
  viewComponent: <Text>{`View ${name}`}</Text>,
  ...more,
});

test('keys come from the places in the given list, hidden items included', () => {
  // C is the second item shown but keeps the number 2 of its place in the list, so hiding B
  // doesn't rename the items after it.
  const items = [view('A'), view('B', { hidden: true }), view('C', { order: 5 })];
  expect(getVisibleItems(items).map(({ key }) => key)).toEqual([
    'bottomBar_item0',
    'bottomBar_item2',
  ]);
});

test('only the selected view is drawn, and an action leaves the selection alone', async () => {
  const onPress = jest.fn();
  // "Edit" has no `viewComponent`, which is what makes a press on it an action instead of a change
  // of view.
  const items = [view('A'), view('B'), { iconName: 'pencil', title: 'Edit', onPress }];
  await render(<BottomBar items={items} />);
  expect(screen.queryByText('View A')).not.toBeNull();

  await fireEvent.press(screen.getByLabelText('B'));
  await fireEvent.press(screen.getByLabelText('Edit'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('View A')).toBeNull();
  expect(screen.queryByText('View B')).not.toBeNull();
});

test('the active item is taken at the start and with each new list', async () => {
  await render(<BottomBar updateActiveItem items={[view('A'), view('B', { isActive: true })]} />);
  expect(screen.queryByText('View B')).not.toBeNull();

  // Both lists yield the same keys, as these come from the places, so only the moved `isActive`
  // can bring A to the front.
  await screen.rerender(
    <BottomBar updateActiveItem items={[view('A', { isActive: true }), view('B')]} />,
  );
  expect(screen.queryByText('View A')).not.toBeNull();
});
