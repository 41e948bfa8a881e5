import { screen } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { useConfig } from '@yav/ui';
import { type ReactNode, useEffect } from 'react';
import { ExpenseHeader } from '../expenseDetails/ExpenseHeader';
import { DistanceIncrement } from '../expenseLineForm/DistanceIncrement';
import { ExpenseLineFormScreen } from '../expenseLineForm/ExpenseLineFormScreen';
import { ExpenseLineCard } from '../expenseLines/ExpenseLineCard';
import { HrModule } from '../hrModule';
import { TimeType } from '../models/TimeType';
import { TimeCard } from '../time/TimeCard';
import { TimesheetLineFormScreen } from '../timesheetLines/TimesheetLineFormScreen';

/** For a company that counts its goods in whole pieces, and prices them in whole euros. */
function WholeNumbers({ children }: { children: ReactNode }) {
  const { setNbDecimalDigitForQty, setNbDecimalDigitForUnitPrice } = useConfig();
  useEffect(() => {
    setNbDecimalDigitForQty(0);
    setNbDecimalDigitForUnitPrice(0);
  }, [setNbDecimalDigitForQty, setNbDecimalDigitForUnitPrice]);
  return children;
}

const expense = { id: 1, totalAmount: '4.50' };
const trip = { id: 2, fromCity: 'Nantes', toCity: 'Rennes', distance: 12.5, totalAmount: '6.20' };
const time = { id: 1, date: '2026-03-02', hoursDuration: 4.5 };

test('hours, distances and amounts keep two decimals where quantities and prices have none', async () => {
  await renderInApp(
    <WholeNumbers>
      <TimeCard mode={TimeType.mode.Timer} duration={4.5} />
      <ExpenseLineCard line={expense} />
      <ExpenseLineCard line={trip} />
      <DistanceIncrement title="Distance" defaultValue={12.5} onChange={() => {}} />
      <ExpenseHeader expense={{ id: 1, inTaxTotal: '4.50' }} />
      <ExpenseLineFormScreen route={{ params: { expenseLine: expense } }} />
      <TimesheetLineFormScreen route={{ params: { timesheetId: 1, timesheetLine: time } }} />
    </WholeNumbers>,
    { modules: [HrModule] },
  );
  expect(await screen.findAllByDisplayValue('4.50')).toHaveLength(2);
  expect(screen.getAllByText(/4\.50/)).toHaveLength(3);
  expect(screen.getByText('12.50 km')).toBeTruthy();
  expect(screen.getByDisplayValue('12.50')).toBeTruthy();
});
