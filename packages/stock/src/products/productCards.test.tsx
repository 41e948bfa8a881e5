/*
 * Renders the product card and the variant card against a mocked product API and checks the stock
 * badge and the attribute lines they show. Each render gets a store whose state is fixed and holds
 * little more than the active company. The replies have the shape that the cards' hooks read, `{
 * data: { object } }`. Before each test the answers go back to one unit of stock and no
 * attributes, and a test replaces only the answer it is about.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { configI18n, initSelections } from '@yav/core';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { stock_typeObjects } from '../models/stock_typeObjects';
import { ProductCard } from './ProductCard';
import { ProductVariantCard } from './ProductVariantCard';
import { fetchVariantAttributes, getProductStockIndicators } from './productApi';

jest.mock('./productApi');

const askStock = getProductStockIndicators as jest.Mock;
const askAttributes = fetchVariantAttributes as jest.Mock;
const reply = async (object: object) => ({ data: { object } });
const refuse = async () => {
  throw new Error('refused');
};

/**
 * The reducer returns the same state for every action, so nothing a card dispatches can change the
 * company. Another id means another store.
 */
function inCompany(id: number, card: ReactElement) {
  const state = { user: { user: { activeCompany: { id } } }, auth: { baseUrl: '/' } };
  return <Provider store={configureStore({ reducer: () => state })}>{card}</Provider>;
}

beforeAll(() => {
  initSelections(stock_typeObjects);
  configI18n({ resources: [{ lng: 'en', translationsObject: { Base_DecimalSpacer: '.' } }] });
});
// `mockReset` also drops answers queued with the `Once` methods, so a test can't inherit one that
// an earlier test left unused.
beforeEach(() => {
  askStock.mockReset().mockImplementation(() => reply({ availableStock: 1 }));
  askAttributes.mockReset().mockImplementation(() => reply({ attributes: [] }));
});

// Stock comes as a number or as decimal text: '3.00' counts as 3, and '-2.00' as -2, which is as
// unavailable as 0. Where no figure comes, the cards differ: the list card goes on calculating,
// the variant card says unavailable.
test.each([
  ['some left', () => reply({ availableStock: '3.00' }), 'Available', 'Available'],
  ['none left', () => reply({ availableStock: 0 }), 'Unavailable', 'Unavailable'],
  ['too much promised', () => reply({ availableStock: '-2.00' }), 'Unavailable', 'Unavailable'],
  ['nothing told', () => reply({}), 'Calculing', 'Unavailable'],
  ['a failure', refuse, 'Calculing', 'Unavailable'],
])('the badge for %s', async (_, ask, inList, amongVariants) => {
  askStock.mockImplementation(ask);
  await render(inCompany(1, <ProductCard productId={7} productVersion={2} />));
  expect(screen.getByText(`Stock_${inList}`)).toBeTruthy();
  expect(askStock).toHaveBeenCalledWith(
    expect.objectContaining({ productId: 7, version: 2, companyId: 1 }),
  );

  await render(inCompany(1, <ProductVariantCard productId={7} />));
  expect(screen.getByText(`Stock_${amongVariants}`)).toBeTruthy();
});

test('another company has its own stock, however late the first one answers', async () => {
  let answerFirst = (_reply: object) => {};
  askStock
    .mockReturnValueOnce(
      new Promise((resolve) => {
        answerFirst = resolve;
      }),
    )
    .mockImplementationOnce(() => reply({ availableStock: 0 }));
  await render(inCompany(1, <ProductCard productId={7} />));
  await screen.rerender(inCompany(2, <ProductCard productId={7} />));
  // Company 2 has been answered with 0 by now. The 5 for company 1 comes last and has to be
  // dropped, or the badge would turn to available.
  await act(async () => answerFirst({ data: { object: { availableStock: 5 } } }));
  expect(screen.getByText('Stock_Unavailable')).toBeTruthy();
});

test('a variant tells its attributes, and what they add to the price', async () => {
  const width = { attrName: 'Width', attrValue: '28 mm', applicationPriceSelect: 0 };
  askAttributes.mockImplementation(() =>
    reply({
      attributes: [
        { ...width, priceExtra: '1.50' },
        { ...width, priceExtra: 0, applicationPriceSelect: 1 },
        { ...width, priceExtra: -1 },
        { ...width, priceExtra: null },
        {},
      ],
    }),
  );
  await render(inCompany(1, <ProductVariantCard productId={7} />));
  // Five attributes give four lines: '1.50' and the 0 on the cost price get a price part, -1 and
  // null get none, and the empty object is left out.
  expect(screen.getAllByText(/Width/).map(({ children }) => children.join(''))).toEqual([
    'Width : 28 mm (Stock_Application_SalePrice : +1.50)',
    'Width : 28 mm (Stock_Application_CostPrice : +0.00)',
    'Width : 28 mm',
    'Width : 28 mm',
  ]);
});
