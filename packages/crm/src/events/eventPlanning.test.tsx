import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { CrmModule } from '../crmModule';
import { createEventCriteria } from './createEventCriteria';
import { EventPlanningScreen } from './EventPlanningScreen';

const [CALL, MEETING] = [1, 2];
const NOON = new Date().setHours(12, 0, 0, 0);
const at = (minutes: number) => new Date(NOON + minutes * 60_000).toISOString();

test('asks for what takes place from a month before the date to a month after it', () => {
  const midnight = (...day: [number, number, number]) => new Date(...day).toISOString();
  const [from, to] = [midnight(2025, 11, 15), midnight(2026, 1, 15)];
  expect(JSON.stringify(createEventCriteria(new Date(2026, 0, 15, 18)))).toBe(
    JSON.stringify([
      {
        operator: 'or',
        criteria: ['startDateTime', 'endDateTime'].map((field) => ({
          operator: 'and',
          criteria: [
            { fieldName: field, operator: '>=', value: from },
            { fieldName: 'startDateTime', operator: '<=', value: to },
          ],
        })),
      },
    ]),
  );
});

test('a text and types choose among the events of the month', async () => {
  const user = { id: 1 };
  const partner = { fullName: 'P0001 - Cycles Élan' };
  await renderInApp(<EventPlanningScreen />, {
    modules: [CrmModule],
    server: {
      'POST Event/search': () => ({
        status: 0,
        data: [
          { id: 1, subject: 'Sales meeting', startDateTime: at(0), typeSelect: MEETING, user },
          { id: 2, subject: 'Prices', endDateTime: at(60), typeSelect: CALL, user, partner },
        ],
      }),
    },
  });
  await screen.findByText('Sales meeting');

  for (const [text, found, other] of [
    ['elan', 'Prices', 'Sales meeting'],
    ['meet', 'Sales meeting', 'Prices'],
  ] as const) {
    await fireEvent.changeText(screen.getByPlaceholderText('Events'), text);
    await waitFor(() => expect(screen.queryByText(other)).toBeNull());
    expect(screen.getByText(found)).toBeTruthy();
  }
  await fireEvent.changeText(screen.getByPlaceholderText('Events'), '');
  await screen.findByText('Prices');

  await userEvent.press(screen.getByLabelText('Status'));
  await userEvent.press(screen.getByText('Call'));
  expect(screen.queryByText('Sales meeting')).toBeNull();
  expect(screen.getByText('Prices')).toBeTruthy();
});
