/*
 * Checks what a card draws from its entries, when it reacts to a press, and how many lines it
 * grants a text. The card is drawn as a whole, and the results are read from its texts and from
 * calls of a mock.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getLineLimit } from '../utils/textScale';
import { ObjectCard } from './ObjectCard';

test('entries are ordered, and dropped when they have nothing to show', async () => {
  await render(
    <ObjectCard
      upperTexts={{
        items: [
          { displayText: 'text A', isTitle: true },
          { displayText: 'text B', indicatorText: 'Label' },
          { displayText: 'text C', order: 5 },
          { displayText: 'text D', hideIf: true },
          { displayText: ' ', hideIfNull: true },
          { hideIfNull: true, customComponent: <Text>text E</Text> },
        ],
      }}
      sideBadges={{
        items: [
          false,
          { displayText: 'badge A', showIf: 0 },
          { displayText: 'badge B', showIf: false },
          { displayText: 12 },
          { showIf: false, customComponent: <Text>badge C</Text> },
        ],
      }}
    />,
  );

  const drawn = screen.getAllByText(/^(text|badge|12)/).map(({ props }) => props.children);
  // `text C` has an order and passes `text B`, which has none, but stays behind the title.
  // `showIf: 0` keeps `badge A` where `showIf: false` drops `badge B`. Entries with a component of
  // their own are drawn in spite of `hideIfNull` or `showIf: false`.
  expect(drawn).toEqual(['text A', 'text C', 'text B', 'text E', 'badge A', 'badge C']);
});

test('a card that is not touchable ignores presses', async () => {
  const onPress = jest.fn();
  const upperTexts = { items: [{ displayText: 'Name' }] };
  await render(<ObjectCard upperTexts={upperTexts} onPress={onPress} />);
  await fireEvent.press(screen.getByText('Name'));
  expect(onPress).toHaveBeenCalledTimes(1);

  await screen.rerender(<ObjectCard upperTexts={upperTexts} onPress={onPress} touchable={false} />);
  await fireEvent.press(screen.getByText('Name'));
  // Still the one call from before: the second press adds none.
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('keeps a text with an icon on the lines that it is given', async () => {
  const lines = { displayText: 'A very long name', iconName: 'person-fill', numberOfLines: 2 };
  await render(<ObjectCard upperTexts={{ items: [lines] }} />);
  // Compared with what `getLineLimit` makes of 2, not with 2 itself.
  expect(screen.getByText('A very long name').props.numberOfLines).toBe(getLineLimit(2));
});
