import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { CatalogScreen } from '../catalog/CatalogScreen';
import { catalogTools } from '../catalogTools';
import { MODEL } from '../models/MODEL';
import { SaleModule } from '../saleModule';
import { ActiveCartScreen } from './ActiveCartScreen';
import { quantityTaps } from './cartLineChanges';

const refusal = { status: 500 };

type Server = Parameters<typeof renderInApp>[1] & object;

/** A cart of two helmets and a lock, whose version each change raises. */
function serveCart(server: Server['server'] = {}) {
  const cart = { id: 5, version: 1, partner: { id: 3, fullName: 'Shop' } as object | null };
  const lines = [
    { id: 11, version: 0, qty: '2.00', product: { id: 21, name: 'Helmet' }, unit: { id: 1 } },
    { id: 12, version: 0, qty: '1.00', product: { id: 22, name: 'Lock' }, unit: { id: 1 } },
  ];
  const lineWithId = (id: number) => lines.find((line) => line.id === id)!;
  const answers: Server['server'] = {
    'POST Cart/search': () => found(cart),
    'POST CartLine/search': () => found(...lines),
    'POST CartLine/11/fetch': () => found(lineWithId(11)),
    'POST sale.db.CartLine': ({ body: { data } }) => {
      const line = lineWithId(data.id);
      if (data.version !== line.version) throw refusal;
      Object.assign(line, { qty: String(data.qty), version: line.version + 1 });
      return found(line);
    },
    'DELETE CartLine/12': () => found(lines.pop()!),
    'PUT cart/': ({ body: { version } }) => {
      if (version !== cart.version) throw refusal;
      cart.version += 1;
      return { codeStatus: 200, messageStatus: 'Done' };
    },
  };
  return { cart, server: { ...answers, ...server } };
}

const open = async (given?: Server['server']) => {
  const { cart, server } = serveCart(given);
  const view = await renderInApp(<ActiveCartScreen />, { modules: [SaleModule], server });
  const sent = (part: string, method = 'POST') =>
    view.requests.filter((request) => request.method === method && request.url.includes(part));
  return { ...view, cart, sent, changes: () => sent('db.CartLine').filter(isChange) };
};
const isChange = ({ url }: { url: string }) => url.endsWith('CartLine');
const unfold = async (line = 0) =>
  userEvent.press((await screen.findAllByRole('button', { name: 'See actions' }))[line]);
const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/** `fireEvent` would wait for the answer. */
const pressAndGoOn = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  // The next cart has other versions of the same lines.
  quantityTaps.dropAll();
  jest.useRealTimers();
});

test('quick taps go out as one change, and shown at once', async () => {
  const { changes } = await open();
  await unfold();
  await tap('Add one');
  await tap('Add one');
  await wait(1900);
  await tap('Add one');
  expect(screen.getByText(/5\.00/)).toBeTruthy();
  await wait(1900);
  expect(changes()).toHaveLength(0);
  await wait(200);
  expect(changes().map(({ body }) => body.data)).toMatchObject([{ id: 11, version: 0, qty: 5 }]);
  expect(screen.getByText(/5\.00/)).toBeTruthy();

  await unfold();
  await tap('Add one');
  await tap('Remove one');
  await wait(3000);
  expect(changes()).toHaveLength(1);
});

test('taps during a slow change follow it, on the line as it then is', async () => {
  const { server } = serveCart();
  let answer = () => {};
  const first = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const write = server['POST sale.db.CartLine'];
  const { changes } = await open({
    'POST sale.db.CartLine': async (request) => {
      if (request.body.data.version === 0) await first;
      return write(request);
    },
    'POST CartLine/search': server['POST CartLine/search'],
    'POST CartLine/11/fetch': server['POST CartLine/11/fetch'],
  });
  await unfold();
  await tap('Add one');
  await wait(2100);
  await tap('Add one');
  await wait(2100);
  expect(screen.getByText(/4\.00/)).toBeTruthy();
  expect(changes()).toHaveLength(1);
  answer();
  await wait(100);
  expect(changes().map(({ body: { data } }) => [data.version, data.qty])).toEqual([
    [0, 3],
    [1, 4],
  ]);
  expect(screen.getByText(/4\.00/)).toBeTruthy();
});

test('the quotation is made of what the user sees, or not at all', async () => {
  let isRefused = true;
  const { server } = serveCart();
  const write = server['POST sale.db.CartLine'];
  const { changes, sent } = await open({
    'POST sale.db.CartLine': (request) => {
      if (isRefused) throw refusal;
      return write(request);
    },
  });
  await unfold();
  await tap('Add one');
  await tap('Create the sale order');
  await wait(100);
  expect(changes()).toHaveLength(1);
  expect(sent('validate', 'PUT')).toHaveLength(0);
  expect(screen.getByText(/2\.00/)).toBeTruthy();

  isRefused = false;
  await unfold();
  await tap('Add one');
  await tap('Create the sale order');
  await wait(100);
  expect(sent('validate', 'PUT').map(({ body }) => body)).toEqual([{ version: 1 }]);
});

describe.each([
  ['taken', 1],
  ['refused', 0],
])('an order that overtakes a change waits; %s, it makes %d quotations', (end, orders) => {
  let answer = () => {};
  const think = (reply: object) =>
    new Promise((resolve, reject) => {
      answer = () => (end === 'taken' ? resolve(reply) : reject(refusal));
    });
  const orderMeanwhile = async ({ sent }: Awaited<ReturnType<typeof open>>) => {
    await pressAndGoOn('Create the sale order');
    await wait(100);
    expect(sent('validate', 'PUT')).toHaveLength(0);
    answer();
    await wait(100);
    expect(sent('validate', 'PUT')).toHaveLength(orders);
  };

  test('the removal of a line', async () => {
    const app = await open({ 'DELETE CartLine/12': () => think(found({ id: 12 })) });
    await unfold(1);
    await pressAndGoOn('Remove from cart');
    await orderMeanwhile(app);
  });

  test('a product added by the tool of its screen', async () => {
    const done = { codeStatus: 200 };
    const app = await open({
      'PUT cart/': ({ url }) => (url.includes('add-line') ? think(done) : done),
    });
    await screen.findByText('Lock');
    const { dispatch } = app.store;
    const storeState = app.store.getState();
    const screenContext = { models: [{ model: MODEL.Product, id: 21 }] };
    const [add] = catalogTools;
    await act(async () => void add.onPress({ dispatch, storeState, screenContext } as any));
    await orderMeanwhile(app);
  });
});

test('a card that goes away takes no tap with it, a removed line takes all', async () => {
  const { changes, unmount } = await open();
  await unfold(1);
  await tap('Add one');
  await tap('Remove from cart');
  await wait(100);
  expect(screen.queryByText('Lock')).toBeNull();
  await unfold();
  await tap('Add one');
  await unmount();
  await wait(100);
  expect(changes().map(({ body }) => body.data.id)).toEqual([11]);
});

test('a line opens with its taps, unless the user has gone elsewhere meanwhile', async () => {
  let answer = () => {};
  const { getRoute, navigation } = await open({
    'POST sale.db.CartLine': () =>
      new Promise((_resolve, reject) => {
        answer = () => reject(refusal);
      }),
  });
  const openAfterTap = async () => {
    await unfold();
    await tap('Add one');
    await userEvent.press(screen.getByText('Helmet'));
  };
  await openAfterTap();
  await act(async () => navigation.navigate('CatalogScreen'));
  await act(async () => answer());
  expect(getRoute().name).toBe('CatalogScreen');

  await act(async () => navigation.goBack());
  await openAfterTap();
  expect(getRoute().name).toBe('TestedScreen');
  await act(async () => answer());
  expect(getRoute()).toEqual({ name: 'CartLineDetailsScreen', params: { cartLineId: 11 } });
});

test('no cart, none known and none to be had are told apart', async () => {
  let answer = (_carts: object) => {};
  const { sent } = await open({
    'POST Cart/search': () =>
      new Promise((resolve, reject) => {
        answer = (carts) => ('status' in carts ? resolve(carts) : reject(refusal));
      }),
  });
  expect(screen.queryByText('No cart available')).toBeNull();
  await act(async () => answer({}));
  await userEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await act(async () => answer(found()));
  expect(await screen.findByText('No cart available')).toBeTruthy();
  expect(sent('CartLine')).toHaveLength(0);
});

test('a customer taken out of the field makes room for another, and orders nothing', async () => {
  const { sent } = await open({
    'POST Partner/search': () => found({ id: 3, fullName: 'Shop' }, { id: 4, fullName: 'Club' }),
  });
  await screen.findByDisplayValue('Shop');
  await tap('Clear');
  await wait(3000);
  await userEvent.type(screen.getByPlaceholderText('Customer'), 'C');
  await userEvent.press(await screen.findByText('Club'));
  const writes = sent('sale.db.Cart').filter(({ url }) => url.endsWith('Cart'));
  expect(writes.map(({ body }) => body.data)).toMatchObject([{ id: 5, partner: { id: 4 } }]);

  await tap('Clear');
  await tap('Create the sale order');
  expect(await screen.findByText('Link quotation to customer')).toBeTruthy();
  expect(sent('validate', 'PUT')).toHaveLength(0);
});

describe('while a cart gets its customer', () => {
  const answers: (() => void)[] = [];
  const answerNext = () => act(async () => answers.shift()?.());
  const held = (reply: object) =>
    new Promise<object>((resolve) => {
      answers.push(() => resolve(reply));
    });

  const confirmCustomer = async () => {
    const { cart, sent } = await open({
      'POST Partner/search': () => found({ id: 3, fullName: 'Shop' }, { id: 4, fullName: 'Club' }),
      'POST sale.db.Cart': () => {
        cart.partner = { id: 4, fullName: 'Club' };
        return held(found(cart));
      },
      'PUT cart/': () => held({ codeStatus: 200 }),
    });
    await tap('Clear');
    await tap('Create the sale order');
    await userEvent.type(screen.getAllByPlaceholderText('Customer').at(-1)!, 'C');
    await userEvent.press(await screen.findByText('Club'));
    await userEvent.press(screen.getByRole('button', { name: 'Confirm' }));
    return () => sent('validate', 'PUT').length;
  };

  test('it is ordered once', async () => {
    const countOrders = await confirmCustomer();
    await answerNext();
    await userEvent.press(screen.getByRole('button', { name: 'Create the sale order' }));
    await answerNext();
    await wait(100);
    expect(countOrders()).toBe(1);
  });

  test('it is ordered with the one who is on his way to it, without a question', async () => {
    const cart = { id: 5, version: 1, partner: null as object | null };
    const { sent } = await open({
      'POST Cart/search': () => found({ ...cart }),
      'POST Partner/search': () => found({ id: 3, fullName: 'Shop' }, { id: 4, fullName: 'Club' }),
      'POST sale.db.Cart': () => {
        cart.partner = { id: 4, fullName: 'Club' };
        return held(found(cart));
      },
    });
    await userEvent.type(await screen.findByPlaceholderText('Customer'), 'C');
    await userEvent.press(await screen.findByText('Club'));
    await userEvent.press(screen.getByRole('button', { name: 'Create the sale order' }));
    await answerNext();
    await wait(100);
    expect(screen.queryByText('Link quotation to customer')).toBeNull();
    expect(sent('validate', 'PUT')).toHaveLength(1);
    await answerNext();
  });

  test.each([
    ['refused', refusal],
    ['lost', undefined],
  ])('it is not ordered for the one before where the change is %s', async (_, failure) => {
    let fail = () => {};
    const { sent } = await open({
      'POST Partner/search': () => found({ id: 3, fullName: 'Shop' }, { id: 4, fullName: 'Club' }),
      'POST sale.db.Cart': () =>
        new Promise((_resolve, reject) => {
          fail = () => reject(failure);
        }),
    });
    await screen.findByDisplayValue('Shop');
    await tap('Clear');
    await userEvent.type(screen.getByPlaceholderText('Customer'), 'C');
    await userEvent.press(await screen.findByText('Club'));
    await pressAndGoOn('Create the sale order');
    await wait(100);
    fail();
    await wait(100);
    expect(sent('validate', 'PUT')).toHaveLength(0);
    expect(screen.getByDisplayValue('Shop')).toBeTruthy();
  });

  test('it is not ordered once the question for him is closed', async () => {
    const countOrders = await confirmCustomer();
    await userEvent.press(screen.getByRole('button', { name: 'Cancel' }));
    await answerNext();
    await wait(100);
    expect(countOrders()).toBe(0);
  });
});

describe('from the catalog', () => {
  const openCatalog = (given?: Server['server']) => {
    const { server } = serveCart({
      'POST Product/search': () => found({ id: 21, name: 'Helmet', salePrice: '64.00' }),
      ...given,
    });
    return renderInApp(<CatalogScreen />, { modules: [SaleModule], server });
  };

  test.each([
    ['at once', 0],
    ['slowly', 15_000],
  ])('each press adds one, to the cart as the one before has left it, read %s', async (_, time) => {
    const { server } = serveCart();
    const { requests } = await openCatalog({
      'PUT cart/': server['PUT cart/'],
      'POST Cart/search': async (request) => {
        await new Promise((resolve) => setTimeout(resolve, time));
        return server['POST Cart/search'](request);
      },
    });
    await screen.findByRole('button', { name: 'Add one' });
    for (const _press of [1, 2, 3]) await pressAndGoOn('Add one');
    await wait(100 + 4 * time);
    const bodies = requests.filter(({ method }) => method === 'PUT').map(({ body }) => body);
    expect(bodies).toEqual(
      [1, 2, 3].map((version) => ({ version, cartId: 5, productId: 21, qty: 1 })),
    );
  });

  test('a user without a cart is told so, and nothing is sent', async () => {
    const { requests } = await openCatalog({ 'POST Cart/search': () => found() });
    await fireEvent.press(await screen.findByRole('button', { name: 'Add one' }));
    await wait(100);
    const [report, ...others] = requests.filter(({ method }) => method === 'PUT');
    expect(report.body.data.cause).toContain('No active cart found');
    expect(others).toEqual([]);
  });
});
