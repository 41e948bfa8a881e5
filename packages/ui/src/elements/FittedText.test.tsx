/*
 * Checks the size of fitted text by firing layout events with chosen widths, since nothing is
 * really laid out in a test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FittedText } from './FittedText';

const layOut = (view: any, width: number) =>
  fireEvent(view, 'layout', { nativeEvent: { layout: { width } } });

it('is as large as its room allows, and measures another kind of text anew', async () => {
  const { rerender } = await render(<FittedText maxSize={90} text="--:--" />);
  await layOut(screen.getByText('--:--').parent!.parent!, 245);
  await layOut(screen.getByText('--:--'), 100);
  // 0.98 * 20 * 245 / 100 = 48.02, which is below the maximum of 90.
  expect(screen.getByText('--:--')).toHaveStyle({ fontSize: 48.02 });

  await rerender(<FittedText maxSize={90} text="12:34" />);
  // Unseen, with digits that are all as wide.
  await layOut(screen.getByText('00:00'), 50);
  // 0.98 * 20 * 245 / 50 = 96.04, so the maximum of 90 applies.
  expect(screen.getByText('12:34')).toHaveStyle({ fontSize: 90 });
  await rerender(<FittedText maxSize={90} text="12:35" />);
  // Both times have the sample 00:00, so the width measured before still counts.
  expect(screen.getByText('12:35')).toHaveStyle({ fontSize: 90 });
});
