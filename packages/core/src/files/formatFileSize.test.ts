/*
 * Covers the change of unit, a negative size and sizes at and beyond the last unit.
 */
import { formatFileSize } from './formatFileSize';

test.each([
  [0, '0.00 octets'],
  [999, '999.00 octets'],
  [1500, '1.50 ko'],
  [-5_000_000, '5.00 Mo'],
  [1000 ** 4, '1.00 To'],
  [1000 ** 5, '1000.00 To'],
])('%i bytes are %s', (size, text) => {
  expect(formatFileSize(size)).toBe(text);
});
