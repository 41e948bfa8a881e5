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

test('a typed text narrows the planning and keeps its month; types choose among what is there', async () => {
  const user = { id: 1 };
  const { requests } = await renderInApp(<EventPlanningScreen />, {
    modules: [CrmModule],
    server: {
      'POST Event/search': () => ({
        status: 0,
        data: [
          { id: 1, subject: 'Sales meeting', startDateTime: at(0), typeSelect: MEETING, user },
          { id: 2, subject: 'Prices', endDateTime: at(60), typeSelect: CALL, user },
        ],
      }),
    },
  });
  await screen.findByText('Sales meeting');
  await screen.findByText('Prices');

  await fireEvent.changeText(screen.getByPlaceholderText('Events'), 'Claire');
  await waitFor(() =>
    expect(requests.filter(({ url }) => /Event.search/.test(url))).toHaveLength(2),
  );
  const [first, second] = requests
    .filter(({ url }) => /Event.search/.test(url))
    .map(({ body }) => body.data.criteria[0].criteria);
  expect(second[0]).toEqual(first[0]);
  expect(JSON.stringify(second[1])).toContain('Claire');

  await userEvent.press(screen.getByLabelText('Status'));
  await userEvent.press(screen.getByText('Call'));
  expect(screen.queryByText('Sales meeting')).toBeNull();
  expect(screen.getByText('Prices')).toBeTruthy();
});
