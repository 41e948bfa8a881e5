/*
 * Checks which cards are open at the start, after presses and after a rerender, judging by the
 * contents that are drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DropdownCardSwitch } from './DropdownCardSwitch';

/**
 * Builds new objects at each call, as an owner does when it renders again, so the rerender below
 * proves that object identity doesn't matter.
 */
const getItems = () =>
  ['A', 'B'].map((name) => ({
    key: name,
    title: `Title ${name}`,
    childrenComp: <Text>{`Content ${name}`}</Text>,
    isDefaultVisible: true,
  }));
const openCards = () => screen.queryAllByText(/^Content/).map(({ props }) => props.children);

test('one card is open at a time, and stays open when its owner is drawn again', async () => {
  await render(<DropdownCardSwitch dropdownItems={getItems()} />);
  // Both items ask to be open, but only the first may be.
  expect(openCards()).toEqual(['Content A']);

  await fireEvent.press(screen.getByText('Title B'));
  await screen.rerender(<DropdownCardSwitch dropdownItems={getItems()} />);
  expect(openCards()).toEqual(['Content B']);

  // Pressing the open card closes it, and none opens instead.
  await fireEvent.press(screen.getByText('Title B'));
  expect(openCards()).toEqual([]);
});

test('with several allowed, all default cards start open', async () => {
  await render(<DropdownCardSwitch dropdownItems={getItems()} multiSelection />);
  expect(openCards()).toEqual(['Content A', 'Content B']);
});
