import { fireEvent, render, screen } from '@testing-library/react-native';
import { DropdownMenu } from '../cards/DropdownMenu';
import { Card } from '../elements/Card';

// Else Android draws the next card over the open menu, and gives it the touches on the menu.
it('lifts the card that a menu opens in, until it closes', async () => {
  const lifted = { elevation: 10, zIndex: 100 };
  await render(
    <Card testID="card">
      <DropdownMenu />
    </Card>,
  );
  const button = screen.getByRole('button');
  await fireEvent.press(button);
  expect(screen.getByTestId('card')).toHaveStyle(lifted);
  await fireEvent.press(button);
  expect(screen.getByTestId('card')).not.toHaveStyle(lifted);
});
