import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '../testing';
import { fetchActionView, fetchChartDataset, fetchTypeChart, getChartParameter } from './chartApi';
import { QENChart } from './QENChart';

jest.mock('./chartApi');

const context = { _view: 1 };
const source = { chartName: 'deliveries', context };
const fetchRows = jest.mocked(fetchChartDataset);

beforeEach(() => {
  jest.mocked(fetchActionView).mockResolvedValue(source);
  jest.mocked(fetchTypeChart).mockResolvedValue({
    title: 'Deliveries',
    series: [{ type: 'indicator' }],
    onInit: 'init',
    search: [{ name: 'client', title: 'Client' }],
  });
  jest.mocked(getChartParameter).mockResolvedValue({ client: 'A', year: 2024 });
  fetchRows.mockReset().mockResolvedValue([{ label: 'First', total: 4 }]);
});

const renderChart = () => renderInApp(<QENChart actionViewName="dashlet" widthGraph={300} />);

test('asks anew with what the user enters, over the parameters of the server', async () => {
  await renderChart();
  expect(screen.getByText('First')).toBeTruthy();
  expect(fetchRows.mock.calls).toEqual([[{ ...source, parameter: { client: 'A', year: 2024 } }]]);

  fetchRows.mockResolvedValue([{ label: 'Second', total: 5 }]);
  await fireEvent.changeText(screen.getByDisplayValue('A'), 'B');
  expect(fetchRows).toHaveBeenLastCalledWith({
    ...source,
    parameter: { client: 'B', year: 2024 },
  });
  expect(screen.getByText('Second')).toBeTruthy();
});

test('rows without axes give an empty chart below a form that can still be used', async () => {
  fetchRows.mockResolvedValue([{ total: 4 }]);
  await renderChart();

  expect(screen.getByText('No records found')).toBeTruthy();
  expect(screen.getByDisplayValue('A')).toBeTruthy();
});
