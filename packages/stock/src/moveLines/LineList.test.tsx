/*
 * Opens the line lists of customer deliveries and supplier arrivals against a fake server whose
 * answers the test holds back. It checks that the button for adding a line stays away until the
 * move has been fetched, also after a failed try, and then hands on the fetched move.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { HeaderOptionsMenu, useHeaderActions } from '@yav/core';
import { found, renderInApp } from '@yav/core/testing';
import { CustomerDeliveryLineListScreen } from '../customerDeliveries/customerDeliveryLineScreens';
import { useStockHeaders } from '../headers/useStockHeaders';
import { StockModule } from '../stockModule';
import { SupplierArrivalLineListScreen } from '../supplierArrivals/supplierArrivalLineScreens';

/**
 * Version 4 is what the server answers; the route carries the same move as version 3, and the
 * store holds the other move.
 */
const own = { id: 1, version: 4, stockMoveSeq: 'MOVE1', statusSelect: 2 };
const other = { id: 2, version: 1, stockMoveSeq: 'MOVE2', statusSelect: 2 };

function Tools({ actionID }: { actionID: string }) {
  useStockHeaders();
  return <HeaderOptionsMenu actions={useHeaderActions(actionID).headers?.actions} />;
}

test.each([
  ['customerDelivery', CustomerDeliveryLineListScreen, 'CustomerDeliveryLineCreationScreen'],
  ['supplierArrival', SupplierArrivalLineListScreen, 'SupplierArrivalLineCreationScreen'],
] as const)(
  '"+" above the lines of a %s adds to it, whichever another menu has read',
  async (name, LineList, creationScreen) => {
    // Each fetch adds one function that settles it: index 0 is the first load, index 1 the one
    // after "Try again".
    const answers: ((isFound: boolean) => void)[] = [];
    // For example, customerDelivery gives isCustomerDeliveryLineAdditionEnabled.
    const setting = `is${name[0].toUpperCase()}${name.slice(1)}LineAdditionEnabled`;
    const { getRoute } = await renderInApp(
      <>
        <Tools actionID={`stock_${name}_lineList`} />
        <LineList route={{ params: { [name]: { ...own, version: 3 } } }} />
      </>,
      {
        modules: [StockModule],
        state: { [name]: { [name]: other }, appConfig: { mobileSettings: { [setting]: true } } },
        server: {
          'POST StockMove/1/fetch': () =>
            new Promise((resolve, reject) => {
              answers.push((isFound) => (isFound ? resolve(found(own)) : reject(new Error())));
            }),
        },
      },
    );
    // Shown from the route's move, as the fetch is still pending.
    await screen.findByText('MOVE1');
    expect(screen.queryByLabelText('Add a line')).toBeNull();
    await act(async () => answers[0](false));
    await userEvent.press(screen.getByText('Try again'));
    expect(screen.queryByLabelText('Add a line')).toBeNull();
    answers[1](true);
    await userEvent.press(await screen.findByLabelText('Add a line'));
    // Expecting version 4 proves that neither the route's version 3 nor the store's MOVE2 was
    // passed on.
    expect(getRoute()).toEqual({ name: creationScreen, params: { [name]: own } });
  },
);
