import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useEnteredValue } from '../store/useEnteredValue';
import { renderInApp } from '../testing/renderInApp';
import { EntryScreen } from './EntryScreen';
import { SaveButton } from './SaveButton';

function Count({ save }: { save: (count: number) => Promise<unknown> }) {
  const [count, setCount] = useEnteredValue('new', 0);
  return (
    <EntryScreen
      buttons={<SaveButton title="Save" write={() => () => save(count)} leave={() => {}} />}
    >
      <Text onPress={() => setCount(count + 1)}>{`${count} pieces`}</Text>
    </EntryScreen>
  );
}

test('what a save has taken cannot be changed until the server has answered', async () => {
  let answer = (_: unknown) => {};
  const save = jest.fn(() => new Promise((resolve) => (answer = resolve)));
  await renderInApp(<Count save={save} />);
  await userEvent.press(screen.getByText('0 pieces'));
  await userEvent.press(screen.getByText('Save'));
  expect(save).toHaveBeenCalledWith(1);
  await userEvent.press(screen.getByText('1 pieces'));
  expect(screen.getByText('1 pieces')).toBeOnTheScreen();

  // Refused: it is to be put right.
  answer({ meta: { outcome: 'refused' } });
  await screen.findByRole('button', { name: 'Save', disabled: false });
  await userEvent.press(screen.getByText('1 pieces'));
  expect(screen.getByText('2 pieces')).toBeOnTheScreen();
});
