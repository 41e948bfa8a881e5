/*
 * Covers the two ways a DropdownCard can be opened, by its own state or by its caller, and the
 * rule that it is revealed once per opening.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { RevealContext } from '../config/RevealContext';
import { DropdownCard } from './DropdownCard';

test('opens by itself, but waits for its caller when one drives it', async () => {
  const onPress = jest.fn();
  const content = <Text>Content</Text>;
  const { rerender } = await render(<DropdownCard title="Lines">{content}</DropdownCard>);
  await fireEvent.press(screen.getByText('Lines'));
  screen.getByText('Content');

  const driven = (isOpen: boolean) => (
    <DropdownCard title="Lines" onPress={onPress} dropdownIsOpen={isOpen}>
      {content}
    </DropdownCard>
  );
  // The card stays mounted and its own state is still open from the first press. That the content
  // is gone below shows that dropdownIsOpen alone counts once onPress is given.
  await rerender(driven(false));
  await fireEvent.press(screen.getByText('Lines'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Content')).toBeNull();
  await rerender(driven(true));
  screen.getByText('Content');
});

test('comes into sight when it is opened, and stays in place when its content changes', async () => {
  const reveal = jest.fn();
  await render(
    <RevealContext.Provider value={reveal}>
      <DropdownCard title="Lines">
        <Text>Content</Text>
      </DropdownCard>
    </RevealContext.Provider>,
  );
  // Nothing is laid out in a test, so the layout event is sent by hand to the card's outermost
  // view.
  const lay = () => fireEvent(screen.root as never, 'layout', {});
  await lay();
  // The first layout of a closed card must not move the screen.
  expect(reveal).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Lines'));
  await lay();
  // Stands for a later change of the content: the second layout after one opening must not reveal
  // again.
  await lay();
  expect(reveal).toHaveBeenCalledTimes(1);
});
