import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type ScreenName, uncheckedScreen } from '@yav/core';
import { found, renderInApp } from '@yav/core/testing';
import { Text } from '@yav/ui';
import { businessModules } from './businessModules';

/** What the server answers at first, and later. */
type Answers = Record<string, [first: () => unknown, later: () => unknown]>;

type Case = {
  screen: ScreenName;
  params?: object;
  /** Folded cards to open. */
  opens?: string;
  /** Nothing is asked for on a return: the list has to be pulled down. */
  isPulled?: boolean;
  answers: Answers;
  /** Shown at first and later: a text, or the value of a progress bar. */
  shows: [string | number, string | number];
};

const always = (answer: object): [() => object, () => object] => [() => answer, () => answer];
const move = { id: 1, version: 1, statusSelect: 2, fromStockLocation: { id: 3 } };
const product = { id: 7, fullName: 'Bell' };
const moveLine = { id: 5, version: 1, qty: '4.00', product };
const rack = (name: string) => () => found({ id: 9, rack: name });
const week = { fromDate: '2026-03-02', toDate: '2026-03-08' };
const start = '2026-03-02T08:30Z';
const timer = { id: 4, statusSelect: 2, startDateTime: start, timerStartDateT: start };
const control =
  (...results: number[]) =>
  () =>
    found(...results.map((resultSelect, id) => ({ id, resultSelect })));

const delivery = {
  screen: 'CustomerDeliveryDetailScreen',
  params: { customerDeliveryId: 1 },
} as const;

const CASES: Record<string, Case> = {
  'the locker of a line': {
    ...delivery,
    answers: {
      'POST StockMove/1/fetch': always(found(move)),
      'POST StockMoveLine/search': always(found(moveLine)),
      'POST StockLocationLine/search': [rack('A-1'), rack('B-2')],
    },
    shows: ['A-1', 'B-2'],
  },
  'the missing quantity of a line': {
    ...delivery,
    answers: {
      'POST StockMove/1/fetch': always(found(move)),
      'POST StockMoveLine/search': always(found(moveLine)),
      'GET check-quantity': [
        () => ({ object: { missingQty: '3.00' } }),
        () => ({ object: { missingQty: '2.00' } }),
      ],
    },
    shows: ['3.00', '2.00'],
  },
  'the availability of a product': {
    screen: 'ProductListScreen',
    answers: {
      'POST Product/search': always(found(product)),
      'POST fetch-product-with-stock': [
        () => ({ object: { availableStock: 0 } }),
        () => ({ object: { availableStock: 4 } }),
      ],
    },
    shows: ['Unavailable', 'Available'],
  },
  'the last opportunity of a client': {
    screen: 'ClientDetailsScreen',
    params: { idClient: 7 },
    opens: 'Opportunity',
    answers: {
      'POST Partner/7/fetch': always(found({ id: 7 })),
      'POST Opportunity/search': [
        () => found({ id: 3, name: 'Old', expectedCloseDate: '2025-01-02' }),
        () => found({ id: 3, name: 'New', expectedCloseDate: '2025-01-02' }),
      ],
    },
    shows: ['Old', 'New'],
  },
  'the clients of a contact': {
    screen: 'ContactDetailsScreen',
    params: { idContact: 7 },
    opens: 'Linked clients and/or prospects',
    answers: {
      'POST Partner/7/fetch': always(found({ id: 7 })),
      'POST Partner/search': [
        () => found({ id: 3, simpleFullName: 'Old' }),
        () => found({ id: 3, simpleFullName: 'New' }),
      ],
    },
    shows: ['Old', 'New'],
  },
  'the progress of a sample': {
    screen: 'ControlEntryDetailsScreen',
    params: { controlEntryId: 7 },
    answers: {
      'POST ControlEntry/7/fetch': always(found({ id: 7 })),
      'POST ControlEntrySample/search': always(found({ id: 11, resultSelect: 1 })),
      'POST ControlEntryPlanLine/search': [control(1, 1), control(2, 1)],
    },
    shows: [0, 50],
  },
  'the number of visits of a tour': {
    screen: 'TourListScreen',
    isPulled: true,
    answers: {
      'POST Tour/search': always(found({ id: 5 })),
      'POST TourLine/search': [() => found({ id: 1 }), () => found({ id: 1 }, { id: 2 })],
    },
    shows: ['1 scheduled visits', '2 scheduled visits'],
  },
  'the total of a timesheet that could not be asked for': {
    screen: 'TimesheetListScreen',
    answers: {
      'POST Timesheet/search': always(found({ id: 7, ...week })),
      'GET convertPeriod': [
        () => Promise.reject({ status: 502 }),
        () => ({ object: { periodTotalConvert: 35 } }),
      ],
    },
    shows: ['0.00', '35.00'],
  },
  'the time of a running timer': {
    screen: 'TimerListScreen',
    answers: {
      'POST TSTimer/search': [
        () => found(timer),
        () => {
          jest.setSystemTime(new Date('2026-03-02T11:00Z'));
          return found(timer);
        },
      ],
    },
    shows: [' 0.50 h', ' 2.50 h'],
  },
  'the number of timers of a day': {
    screen: 'TimerListScreen',
    answers: {
      'POST TSTimer/search': [() => found(timer), () => ({ ...found(timer), total: 12 })],
    },
    shows: ['1', '12'],
  },
};

// The clock alone stands still.
beforeEach(() =>
  jest.useFakeTimers({
    now: new Date('2026-03-02T09:00Z'),
    doNotFake: [
      'setTimeout',
      'clearTimeout',
      'setInterval',
      'clearInterval',
      'setImmediate',
      'clearImmediate',
      'requestAnimationFrame',
      'cancelAnimationFrame',
      'nextTick',
      'queueMicrotask',
      'performance',
    ],
  }),
);

const getBars = () =>
  screen.container
    .queryAll(({ props }) => props.accessibilityRole === 'progressbar')
    .map(({ props }) => props.accessibilityValue.now);

const find = (shown: string | number) =>
  typeof shown === 'string'
    ? screen.findByText(shown)
    : waitFor(() => expect(getBars()).toContain(shown));

const pull = () =>
  fireEvent(screen.container.queryAll(({ props }) => props.onRefresh)[0], 'refresh');

test.each(Object.entries(CASES))('%s is read again with its record', async (_, asked) => {
  let isLater = false;
  const { navigation } = await renderInApp(<Text>The menu</Text>, {
    modules: businessModules,
    server: Object.fromEntries(
      Object.entries(asked.answers).map(([route, answers]) => [
        route,
        () => answers[Number(isLater)](),
      ]),
    ),
  });
  await act(() => navigation.navigate(uncheckedScreen(asked.screen), asked.params));
  if (asked.opens) await userEvent.press(await screen.findByText(asked.opens));
  await find(asked.shows[0]);

  isLater = true;
  if (asked.isPulled) await pull();
  else {
    await act(() => navigation.navigate('LeadListScreen', {}));
    await act(async () => navigation.goBack());
  }
  await find(asked.shows[1]);
});
