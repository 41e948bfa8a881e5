/*
 * Checks the charts through ChartRender as a user meets them: by pressing bars, points, slices and
 * figures and looking for the text that appears.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ChartRender } from './ChartRender';

// Plain names stand in for the drawing elements, so no native module is needed and the pieces of a
// chart can be found by the type 'Svg'.
jest.mock('../platform/svg', () => ({ Svg: 'Svg', Path: 'Path', Circle: 'Circle' }));

// Includes a type that does not exist, which has to draw nothing rather than throw.
test('charts without data draw empty instead of failing', async () => {
  for (const type of ['bar', 'line', 'pie', 'donut', 'indicator', 'unknown']) {
    await render(<ChartRender type={type} title={type} />);
    expect(screen.queryAllByRole('button')).toEqual([]);
  }
});

// Mixes a decimal given as text with a negative number, since both have to stay pressable. The
// value pattern is open at its end because the popup writes a space and a possible unit after the
// number.
test.each(['bar', 'line'])('a point of a %s chart opens its details', async (type) => {
  const sales = [
    { label: 'May', value: '12.50' },
    { label: 'June', value: -3 },
  ];
  await render(<ChartRender type={type} dataList={[sales]} />);
  await fireEvent.press(screen.getByRole('button', { name: 'June: -3' }));
  expect(screen.queryByText('Label: June')).not.toBeNull();
  expect(screen.queryByText(/^Value: -3/)).not.toBeNull();
});

// The label is at first just an accessibility label, which queryByText does not match; as text it
// exists while the slice is selected.
test('pressing a slice shows it, pressing it again clears it', async () => {
  await render(<ChartRender type="pie" dataList={[[{ label: 'Open', value: 3 }]]} />);
  const press = () => fireEvent.press(screen.getByLabelText('Open'));

  await press();
  expect(screen.queryByText('Open')).not.toBeNull();
  await press();
  expect(screen.queryByText('Open')).toBeNull();
});

// Numeric labels must come through as text in the pie and in the popup alike.
test('points that are named by a number tell it when pressed', async () => {
  const sales = [{ label: 2024, value: 3 }];
  const { rerender } = await render(<ChartRender type="pie" dataList={[sales]} />);
  await fireEvent.press(screen.getByLabelText('2024'));
  expect(screen.queryByText('2024')).not.toBeNull();

  await rerender(<ChartRender type="line" dataList={[sales]} />);
  await fireEvent.press(screen.getByRole('button', { name: '2024: 3' }));
  expect(screen.queryByText('Label: 2024')).not.toBeNull();
});

test('a long line is drawn in pieces that a phone can hold', async () => {
  const days = Array.from({ length: 800 }, (_, index) => ({ label: `${index}`, value: index }));
  const { container } = await render(<ChartRender type="line" dataList={[days]} />);
  const widths = container.queryAll(({ type }) => type === 'Svg').map(({ props }) => props.width);

  // 800 points have 799 gaps, and at more than 20 each the line is over 15980 wide. With pieces of
  // at most 1000, that takes at least 16 of them.
  expect(Math.max(...widths)).toBeLessThanOrEqual(1000);
  expect(widths.reduce((sum, width) => sum + width, 0)).toBeGreaterThan(799 * 20);
});

test('a figure opens its details', async () => {
  await render(<ChartRender type="indicator" dataList={[[{ label: 'Stock', value: '12.50' }]]} />);
  await fireEvent.press(screen.getByText('Stock'));
  expect(screen.queryByText('Label: Stock')).not.toBeNull();
  expect(screen.queryByText(/^Value: 12.50/)).not.toBeNull();
});
