import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { CrmModule } from '@yav/crm';
import { StockModule } from '@yav/stock';
import { ClientSaleListScreen } from '../clients/ClientSaleListScreen';
import { DropDownSaleOrderView } from '../clients/DropDownSaleOrderView';
import { SaleOrderBottomButton } from '../orderDetails/SaleOrderBottomButton';
import { SaleModule } from '../saleModule';
import { SaleQuotationsScreen } from './SaleQuotationsScreen';

const modules = [StockModule, CrmModule, SaleModule];
const order = (id: number, statusSelect: number, clientId = 7) => ({
  id,
  saleOrderSeq: `SO${id}`,
  statusSelect,
  clientPartner: { id: clientId, fullName: `Client ${clientId}` },
  creationDate: `2026-01-${10 + id}`,
});

test('quotations are searched by their statuses, of the customer that the list was opened for', async () => {
  const { requests } = await renderInApp(
    <SaleQuotationsScreen route={{ params: { customer: { id: 7, fullName: 'Loire' } } }} />,
    { modules, server: { 'POST SaleOrder/search': () => found(order(1, 1), order(2, 2)) } },
  );
  await screen.findByText('SO1');
  const { criteria } = requests.find(({ url }) => url.includes('SaleOrder/search'))!.body.data;
  expect(JSON.stringify(criteria[0].criteria)).toBe(
    JSON.stringify([
      {
        operator: 'OR',
        criteria: [1, 2].map((value) => ({ fieldName: 'statusSelect', operator: '=', value })),
      },
      { fieldName: 'clientPartner.id', operator: '=', value: 7 },
      { operator: 'or', criteria: [] },
    ]),
  );

  await fireEvent.press(screen.getByText('Finalized'));
  await waitFor(() => expect(screen.queryByText('SO1')).toBeNull());
  expect(screen.getByText('SO2')).toBeTruthy();
});

test.each([
  ['quotations', <SaleQuotationsScreen key="list" route={{ params: undefined }} />],
  ['clients', <ClientSaleListScreen key="list" />],
])('a text that leaves one of the %s opens nothing', async (_, list) => {
  jest.useFakeTimers();
  const rows = [order(1, 1), order(2, 2)].map((row) => ({ ...row, name: row.saleOrderSeq }));
  const answer = ({ body }: { body: object }) =>
    found(...rows.slice(JSON.stringify(body).includes('"like"') ? 1 : 0));
  const { getRoute } = await renderInApp(list, {
    modules,
    server: { 'POST SaleOrder/search': answer, 'POST Partner/search': answer },
  });
  await screen.findByText('SO1');
  await fireEvent.changeText(screen.getByPlaceholderText('Search'), 'SO2');
  await act(() => jest.advanceTimersByTimeAsync(2500));
  expect(screen.queryByText('SO1')).toBeNull();
  expect(getRoute().name).toBe('TestedScreen');
  jest.useRealTimers();
});

test("a client's last orders are his own, whatever the list has held before", async () => {
  let answer = (_: object) => {};
  const held = new Promise<object>((resolve) => {
    answer = resolve;
  });
  await renderInApp(<DropDownSaleOrderView customer={{ id: 7 }} />, {
    modules,
    state: { sale_saleOrder: { saleOrderList: [order(3, 3, 8)] } },
    server: { 'POST SaleOrder/search': () => held },
  });
  expect(screen.queryByText('SO3')).toBeNull();
  expect(screen.queryByText('No sale order or quotation')).toBeNull();

  answer(found(order(5, 2), order(4, 1), order(2, 4)));
  await screen.findByText('SO5');
  expect(screen.getByText('SO2')).toBeTruthy();
  expect(screen.queryByText('SO4')).toBeNull();
});

test('while the delivery of an order is searched, that of another one is not offered', async () => {
  const { requests } = await renderInApp(<SaleOrderBottomButton saleOrder={order(1, 3)} />, {
    modules,
    state: {
      sale_customerDelivery: {
        customerDelivery: { id: 66 },
        listOwners: { customerDelivery: 2 },
      },
    },
    server: { 'POST StockMove/search': () => new Promise(() => {}) },
  });
  await waitFor(() => expect(requests.at(-1)?.url).toMatch(/StockMove.search/));
  expect(screen.queryByText('Check customer delivery')).toBeNull();
  expect(requests.at(-1)?.body).toMatchObject({
    data: {
      _domain: ':saleOrder MEMBER OF self.saleOrderSet',
      _domainContext: { saleOrder: { id: 1 } },
    },
    limit: 1,
    sortBy: ['statusSelect', '-estimatedDate'],
  });
});
