import { act, screen, userEvent } from '@testing-library/react-native';
import type { LooseRecord } from '@yav/core';
import { found, renderInApp } from '@yav/core/testing';
import { SaleModule } from '../saleModule';
import { mergeConfigs } from './mergeConfigs';
import { ProductSaleDetailsScreen } from './ProductSaleDetailsScreen';
import { ProductSaleListScreen } from './ProductSaleListScreen';
import { ProductSalePriceListsScreen } from './ProductSalePriceListsScreen';
import { fetchProductById } from './productSlice';

type Request = { url: string; body: any };

/** What a search was limited by, as plain values. */
const limitsOf = ({ body }: Request) =>
  Object.fromEntries(
    body.data.criteria[0].criteria
      .filter(({ criteria }: LooseRecord) => criteria?.length !== 0)
      .map(({ fieldName = 'or', criteria, value }: LooseRecord) => [
        fieldName,
        criteria ? criteria.map((one: LooseRecord) => one.value) : value,
      ]),
  );

test("a company's price replaces the product's, also by none, and nothing else", () => {
  const product = {
    id: 1,
    version: 4,
    name: 'Lock',
    salePrice: 49,
    procurementMethodSelect: 'buy',
  };
  const configuration = { id: 8, version: 2, product: { id: 1 }, salePrice: null };
  expect(mergeConfigs(product, configuration)).toMatchObject({ ...product, salePrice: null });
  expect(mergeConfigs(product, { ...configuration, product: { id: 2 } })).toBe(product);
  expect(mergeConfigs(product, null)).toBe(product);
});

test('the list shows what the server lets it show, or the chosen type of that', async () => {
  const { requests } = await renderInApp(<ProductSaleListScreen />, {
    modules: [SaleModule],
    state: { appConfig: { mobileSettings: { productTypesToDisplay: ['service', 'storable'] } } },
  });
  const searches = () =>
    requests.filter(({ url }) => url.endsWith('db.Product/search')).map(limitsOf);
  expect(searches().at(-1)).toMatchObject({
    sellable: true,
    isModel: false,
    or: ['service', 'storable'],
  });
  await userEvent.press(await screen.findByText('Storable'));
  expect(searches().at(-1)).toMatchObject({ or: ['storable'] });
  await userEvent.press(screen.getByText('Storable'));
  expect(searches().at(-1)).toMatchObject({ or: ['service', 'storable'] });
});

test('price lists are searched by the days of the calendar, and inactive ones on demand', async () => {
  jest.useFakeTimers({
    now: new Date(2026, 2, 14, 0, 30),
    doNotFake: ['nextTick', 'setImmediate'],
  });
  const { requests } = await renderInApp(<ProductSalePriceListsScreen />, {
    modules: [SaleModule],
    state: { sale_product: { product: { id: 3, name: 'Lock' } } },
  });
  const last = () => limitsOf(requests.filter(({ url }) => url.includes('PriceListLine')).at(-1)!);
  expect(last()).toEqual({
    'product.id': 3,
    'priceList.applicationBeginDate': '2026-03-14',
  });
  await userEvent
    .setup({ advanceTimers: jest.advanceTimersByTime })
    .press(screen.getByText('Unactive'));
  expect(last()).toMatchObject({ 'priceList.isActive': false });
  jest.useRealTimers();
});

test('a product comes back when another one was open, and takes no price of another company', async () => {
  let answerCompany = (_configuration: object) => {};
  const { store, requests } = await renderInApp(
    <ProductSaleDetailsScreen route={{ params: { productId: 1 } }} />,
    {
      modules: [SaleModule],
      state: { user: { user: { id: 1, activeCompany: { id: 6 } } } as any },
      server: {
        'POST Product/1/fetch': () => found({ id: 1, name: 'Lock', salePrice: '49.00' }),
        'POST Product/2/fetch': () => found({ id: 2, name: 'Bell' }),
        'POST ProductCompany/search': () =>
          new Promise((resolve) => {
            answerCompany = (configuration) => resolve(found(configuration));
          }),
      },
    },
  );
  await screen.findByText(/49\.00/);
  expect(screen.queryByText('No product configuration per company.')).toBeNull();
  await act(async () => answerCompany({ id: 8, product: { id: 1 }, salePrice: '45.00' }));
  await screen.findByText(/45\.00/);

  await act(async () => {
    await store.dispatch(fetchProductById({ productId: 2 }));
  });
  expect(await screen.findByText('Lock')).toBeTruthy();
  expect(requests.filter(({ url }) => url.includes('Product/1/fetch'))).toHaveLength(2);
});

test("where a company's price cannot be read, the product's doesn't pass for it", async () => {
  const answers = [
    () => Promise.reject(new Error('No network')),
    () => found({ id: 8, product: { id: 1 }, salePrice: '45.00' }),
  ];
  await renderInApp(<ProductSaleDetailsScreen route={{ params: { productId: 1 } }} />, {
    modules: [SaleModule],
    state: { user: { user: { id: 1, activeCompany: { id: 6 } } } as any },
    server: {
      'POST Product/1/fetch': () => found({ id: 1, name: 'Lock', salePrice: '49.00' }),
      'POST ProductCompany/search': () => answers.shift()?.(),
    },
  });
  await userEvent.press(await screen.findByText('Try again'));
  await screen.findByText(/45\.00/);
  expect(screen.queryByText('Try again')).toBeNull();
});
