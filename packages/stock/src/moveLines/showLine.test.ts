import { initSelections, type ServerRecord, uncheckedScreen } from '@yav/core';
import { Inventory } from '../inventories/Inventory';
import { stock_typeObjects } from '../models/stock_typeObjects';
import { StockMove } from './StockMove';
import { StockMoveLine } from './StockMoveLine';
import { showLine } from './showLine';

beforeAll(() => initSelections(stock_typeObjects));

const [DRAFT, PLANNED, REALIZED] = [1, 2, 3];
const plain = { id: 5, trackingNumberConfiguration: null };
const tracked = { id: 6, trackingNumberConfiguration: { id: 1 } };
const trackingNumber = { id: 9 };

describe('showLine', () => {
  const open = (line: object | null, statusSelect: number, options = {}) => {
    const navigate = jest.fn();
    showLine({
      item: { name: 'move', data: { id: 1, statusSelect } },
      itemLine: { name: 'moveLine', data: line as ServerRecord | null },
      lineDetailsScreen: uncheckedScreen('Details'),
      selectTrackingScreen: uncheckedScreen('TrackingCheck'),
      selectProductScreen: uncheckedScreen('ProductCheck'),
      navigation: { navigate },
      ...options,
    });
    return navigate.mock.calls[0];
  };

  it.each([
    ['an untracked line', { product: plain }, PLANNED, {}, 'ProductCheck'],
    [
      'a line with a tracking number',
      { product: tracked, trackingNumber },
      PLANNED,
      {},
      'TrackingCheck',
    ],
    ['a tracked line without number', { product: tracked }, PLANNED, {}, 'Details'],
    [
      'the same with its number left for later',
      { product: tracked },
      PLANNED,
      { skipTrackingNumberVerification: true },
      'ProductCheck',
    ],
    [
      'a line that needs no check',
      { product: plain },
      PLANNED,
      { skipVerification: true },
      'Details',
    ],
    ['a line of a realized move', { product: tracked, trackingNumber }, REALIZED, {}, 'Details'],
    [
      'a realized move where another status counts',
      { product: plain },
      REALIZED,
      { detailStatus: 5 },
      'ProductCheck',
    ],
  ])('opens %s', (_, line, status, options, screen) => {
    expect(open(line, status, options)[0]).toBe(screen);
  });

  it('hands over the line, the move and their ids', () => {
    const line = { id: 3, product: plain };
    expect(open(line, REALIZED)[1]).toEqual({
      moveLine: line,
      move: { id: 1, statusSelect: REALIZED },
      moveLineId: 3,
      productId: 5,
    });
    expect(open(null, PLANNED)).toBeUndefined();
  });
});

describe('StockMoveLine', () => {
  it.each([
    ['nothing picked', { realQty: '0.00', qty: '3.00' }, 'not_done'],
    ['no quantity', { qty: 3 }, 'not_done'],
    ['less than asked, as texts', { realQty: '9.00', qty: '10.00' }, 'partially_done'],
    ['more than asked', { realQty: 4, qty: 3 }, 'done'],
    [
      'a quantity that nobody typed',
      { realQty: 3, qty: 3, isRealQtyModifiedByUser: false },
      'not_done',
    ],
    ['an unknown author', { realQty: 3, qty: 3, isRealQtyModifiedByUser: null }, 'done'],
  ])('tells how far a line is: %s', (_, line, status) => {
    expect(StockMoveLine.getStockMoveLineStatus(line, { statusSelect: PLANNED })).toBe(status);
  });

  it('shows the quantities of a realized move, whoever typed them', () => {
    const line = { realQty: 3, qty: 3, isRealQtyModifiedByUser: false };
    expect(StockMoveLine.getStockMoveLineStatus(line, { statusSelect: REALIZED })).toBe('done');
  });
});

test('a tracking number is asked for while it can still be given', () => {
  const isAskedFor = (status: number) => [
    StockMove.isTrackingNumberSelectVisible(status, tracked, null),
    Inventory.isTrackingNumberSelectVisible(status, tracked, null),
  ];
  expect([DRAFT, PLANNED, 3, 4].map(isAskedFor)).toEqual([
    [false, true],
    [true, true],
    [false, true],
    [false, false],
  ]);
  expect(StockMove.isTrackingNumberSelectVisible(PLANNED, tracked, trackingNumber)).toBe(false);
  expect(StockMove.isTrackingNumberSelectVisible(PLANNED, plain, null)).toBe(false);
});

test('each status has its date', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const move = { createdOn: 'created', estimatedDate: 'estimated', realDate: 'real' };
  expect([1, 2, 3, 4, 9].map((status) => StockMove.getStockMoveDate(status, move))).toEqual([
    'created',
    'estimated',
    'real',
    'real',
    null,
  ]);
  expect(warn).toHaveBeenCalledWith('Status provided with value 9 is not supported by stock move');
  expect(Inventory.getDate({ statusSelect: 5, validatedOn: 'validated' })).toBe('validated');
});
