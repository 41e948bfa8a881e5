import { continueFromDisplay } from './incrementText';

const format = (decimalSpacer: string, thousandSpacer: string) => ({
  isFormatted: true,
  decimalSpacer,
  thousandSpacer,
  writeDecimals: String,
});

test.each([
  ['a digit at the end', '1,234', '1,2345', '12345'],
  ['a digit taken away', '1,234', '1,23', '123'],
  ['a comma as decimal mark', '5', '5,', '5,'],
  ['a comma after groups', '1,234,567', '1,234,567,', '1234567,'],
  ['another number pasted', '1,234.50', '12,5', '12,5'],
])('typing on in a displayed number keeps its groups: %s', (_, displayed, typed, expected) => {
  expect(continueFromDisplay(displayed, typed, format('.', ','))).toBe(expected);
});
