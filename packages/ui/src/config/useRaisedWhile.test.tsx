import { fireEvent, render, screen } from '@testing-library/react-native';
import { Card } from '../elements/Card';
import { Picker } from '../selects/Picker';

// Android draws the next card over whatever this one holds, unless this one is lifted.
it('lifts the card that a dropdown opens in, until it closes', async () => {
  await render(
    <Card testID="card">
      <Picker
        placeholder="Choose"
        listItems={[{ id: 1, name: 'One' }]}
        valueField="id"
        labelField="name"
        onValueChange={() => {}}
      />
    </Card>,
  );
  expect(screen.getByTestId('card')).toHaveStyle({ elevation: 3 });
  await fireEvent.press(screen.getByText('Choose'));
  expect(screen.getByTestId('card')).toHaveStyle({ elevation: 10 });
  await fireEvent.press(screen.getByText('One'));
  expect(screen.getByTestId('card')).toHaveStyle({ elevation: 3 });
});
