/*
 * Checks which star icons a score leads to and what a press reports. The icon is replaced by a
 * text with its name, so the drawn stars can be read as a list of names.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StarScore } from './StarScore';

// The icons load their path data by themselves; what counts here is which ones are asked for.
jest.mock('../elements/Icon', () => {
  const { Text } = jest.requireActual('react-native');
  return { Icon: ({ name }: { name: string }) => <Text>{name}</Text> };
});

const getStars = () => screen.queryAllByText(/^star/).map((star) => star.children.join(''));
const full = (count: number) => Array(count).fill('star-fill');
const missing = (count: number) => Array(count).fill('star');

// Scores outside 0 to 5 are clamped and null counts as 0. Without half stars 2.5 goes down to 2
// and 2.51 up to 3; with them 2.25 goes up to 2.5.
test.each([
  [{ score: 7, showMissingStar: true }, full(5)],
  [{ score: -2, showMissingStar: true }, missing(5)],
  [{ score: null, showMissingStar: true }, missing(5)],
  [{ score: 2.5 }, full(2)],
  [{ score: 2.51 }, full(3)],
  [{ score: 2.25, showHalfStar: true }, [...full(2), 'star-half']],
  [
    { score: 2.5, showHalfStar: true, showMissingStar: true },
    [...full(2), 'star-half', ...missing(2)],
  ],
])('draws %j', async (props, expected) => {
  await render(<StarScore {...props} />);
  expect(getStars()).toEqual(expected);
});

// 3.7 is drawn as four stars but isn't equal to 4, so the press reports 4.
test('a press on the current score takes it back, on the rounded one it does not', async () => {
  const onPress = jest.fn();
  const { rerender } = await render(<StarScore editMode score={3.7} onPress={onPress} />);
  await fireEvent.press(screen.getByLabelText('4'));
  await rerender(<StarScore editMode score={4} onPress={onPress} />);
  await fireEvent.press(screen.getByLabelText('4'));
  expect(onPress.mock.calls).toEqual([[4], [0]]);
});
