import { render, screen } from '@testing-library/react-native';
import { useIsFocused } from '../screens/useIsFocused';
import { DashboardView } from './DashboardView';
import { fetchDashboard } from './dashboardApi';

jest.mock('../screens/useIsFocused', () => ({ useIsFocused: jest.fn() }));
jest.mock('./dashboardApi');

const dashboard = (label: string) => ({
  dashboardLineList: [
    { chartList: [{ chartType: 'indicator', valueList: [{ label, value: 1 }] }] },
  ],
});

test('the figures are read again on return, and stay when that fails', async () => {
  const read = jest.mocked(fetchDashboard).mockResolvedValueOnce(dashboard('Two to realize'));
  const focus = jest.mocked(useIsFocused).mockReturnValue(true);
  const { rerender } = await render(<DashboardView dashboardId={1} />);
  expect(screen.getByText('Two to realize')).toBeTruthy();

  const comeBack = async () => {
    for (const isFocused of [false, true]) {
      focus.mockReturnValue(isFocused);
      await rerender(<DashboardView dashboardId={1} />);
    }
  };
  read.mockResolvedValueOnce(dashboard('One to realize'));
  await comeBack();
  expect(screen.getByText('One to realize')).toBeTruthy();

  read.mockRejectedValueOnce(new Error('offline'));
  await comeBack();
  expect(read).toHaveBeenCalledTimes(3);
  expect(screen.getByText('One to realize')).toBeTruthy();
});
