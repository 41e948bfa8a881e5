/*
 * Checks which tab stays active when the list of tabs changes, and that a list with only hidden
 * tabs draws nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TabsScreen } from './TabsScreen';

const getItems = (...names: string[]) =>
  names.map((name) => ({ key: name, title: name, view: <Text>{`View ${name}`}</Text> }));

test('a new list keeps the active tab as long as it has it', async () => {
  await render(<TabsScreen items={getItems('A', 'B', 'C')} />);
  expect(screen.queryByText('View A')).not.toBeNull();

  await fireEvent.press(screen.getByText('B'));
  // B isn't the first of the new list, so a fall back to the first tab would show here as C.
  await screen.rerender(<TabsScreen items={getItems('C', 'B')} />);
  expect(screen.queryByText('View B')).not.toBeNull();

  // Now B is gone and the first tab takes over, not A, which was active at the start.
  await screen.rerender(<TabsScreen items={getItems('C', 'A')} />);
  expect(screen.queryByText('View C')).not.toBeNull();
});

test('without a visible tab nothing is drawn', async () => {
  await render(<TabsScreen items={getItems('A').map((item) => ({ ...item, hidden: true }))} />);
  expect(screen.queryByText(/A/)).toBeNull();
});
