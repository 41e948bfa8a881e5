import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { QuantityCard } from './QuantityCard';

jest.mock('../platform/selectText', () => ({ selectText: jest.fn() }));

const spacers: Record<string, string> = { Base_DecimalSpacer: '.', Base_ThousandSpacer: ',' };
const onValueChange = jest.fn();

const Line = () => {
  const [quantity, setQuantity] = useState<number | string>('2.50');
  return (
    <QuantityCard
      labelQty="Picked"
      editable
      defaultValue={quantity}
      onValueChange={(value) => {
        onValueChange(value);
        setQuantity(value);
      }}
      translator={(key) => spacers[key] ?? key}
    />
  );
};

test('keeps every typed decimal, on later visits too, and never goes below 0', async () => {
  await render(<Line />);
  const getField = () => screen.getByLabelText('Picked');
  expect(getField().props.value).toBe('2.50');

  await fireEvent(getField(), 'focus');
  await fireEvent.changeText(getField(), '1.2345');
  await fireEvent(getField(), 'blur');
  await fireEvent(getField(), 'focus');
  await fireEvent(getField(), 'blur');
  expect(onValueChange.mock.calls).toEqual([[1.2345]]);

  await fireEvent(getField(), 'focus');
  await fireEvent.changeText(getField(), '-3');
  await fireEvent(getField(), 'blur');
  expect(onValueChange).toHaveBeenLastCalledWith(0);
});
