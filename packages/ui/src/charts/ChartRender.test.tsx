import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Bars, Lines, Slices } from '../platform/chartViews';
import { ChartRender } from './ChartRender';

jest.mock('../platform/chartViews', () => ({
  Bars: jest.fn(() => null),
  Lines: jest.fn(() => null),
  Slices: jest.fn(() => null),
}));

test('charts without data draw empty instead of failing', async () => {
  for (const type of ['bar', 'line', 'pie', 'donut', 'indicator', 'unknown']) {
    await render(<ChartRender type={type} />);
  }
  expect(jest.mocked(Bars).mock.lastCall?.[0].items).toEqual([]);
  expect(jest.mocked(Lines).mock.lastCall?.[0].series).toEqual([]);
  expect(jest.mocked(Slices).mock.lastCall?.[0].slices).toHaveLength(1);
});

test('pressing a slice shows it, pressing it again clears it', async () => {
  await render(<ChartRender type="pie" dataList={[[{ label: 'Open', value: 3 }]]} />);
  const press = () =>
    act(async () => {
      const { onPress, slices } = jest.mocked(Slices).mock.lastCall![0];
      onPress(slices[0]);
    });

  await press();
  expect(screen.queryByText('Open')).not.toBeNull();
  await press();
  expect(screen.queryByText('Open')).toBeNull();
});

test('a figure opens its details', async () => {
  await render(<ChartRender type="indicator" dataList={[[{ label: 'Stock', value: '12.50' }]]} />);
  await fireEvent.press(screen.getByText('Stock'));
  expect(screen.queryByText('Label: Stock')).not.toBeNull();
  expect(screen.queryByText(/^Value: 12.50/)).not.toBeNull();
});
