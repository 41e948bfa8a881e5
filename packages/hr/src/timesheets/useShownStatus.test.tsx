import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { TimesheetRecord } from './TimesheetRecord';
import { useShownTimesheets } from './useShownStatus';

test('a further page leaves the timesheets as they are: each new one asks for its total', async () => {
  const store = configureStore({ reducer: { appConfig: () => ({}) } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const [first, second] = [1, 2].map((id) => ({ id, statusSelect: 1 }) as TimesheetRecord);
  const { result, rerender } = await renderHook(
    (timesheets: TimesheetRecord[]) => useShownTimesheets(timesheets),
    { initialProps: [first], wrapper },
  );
  const [shown] = result.current;
  await rerender([first, second]);
  expect(result.current).toHaveLength(2);
  expect(result.current[0]).toBe(shown);
});
