import { fireEvent, render, screen } from '@testing-library/react-native';
import { fetchChartById } from './dashboardApi';
import { loadChart } from './loadChart';
import { RefreshChart } from './RefreshChart';

jest.mock('./dashboardApi');
jest.mock('./loadChart', () => ({ ...jest.requireActual('./loadChart'), loadChart: jest.fn() }));

test('the icon has the server compute an action view again', async () => {
  jest.mocked(fetchChartById).mockImplementation(async () => ({ metaActionName: 'dashlet' }));
  const figure = (value: number) => ({
    title: 'Deliveries',
    type: 'indicator',
    datasets: [[{ label: `Realized ${value}`, value }]],
    search: [],
    parameters: {},
  });
  jest.mocked(loadChart).mockResolvedValueOnce(figure(4)).mockResolvedValueOnce(figure(5));
  await render(<RefreshChart chartId={3} />);
  expect(screen.getByText('Realized 4')).toBeTruthy();

  await fireEvent.press(screen.getByLabelText('Base_Dashboard_RefreshConfig'));
  expect(screen.getByText('Realized 5')).toBeTruthy();
});
