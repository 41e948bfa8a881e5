/*
 * Checks that the search bar doesn't offer tracking numbers left in the store by another product.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { StockModule } from '../stockModule';
import { TrackingNumberSearchBar } from './TrackingNumberSearchBar';

test('however slow the answer, nobody is offered the numbers of another product', async () => {
  // Collects the resolvers of the pending searches, so the test decides when the server answers.
  const answers: ((reply: object) => void)[] = [];
  await renderInApp(<TrackingNumberSearchBar product={{ id: 7 }} />, {
    modules: [StockModule],
    state: {
      trackingNumber: {
        trackingNumberList: [{ id: 1, trackingNumberSeq: 'OTHER' }],
        listOwners: { trackingNumberList: 6 },
      },
    },
    server: {
      'POST TrackingNumber/search': () => new Promise((resolve) => answers.push(resolve)),
    },
  });
  // The store holds a number owned by product 6 while the bar is for product 7: `OTHER` must stay
  // hidden before any answer, and `OWN` appears after it.
  await fireEvent(screen.getByPlaceholderText('Tracking number'), 'focus');
  expect(screen.queryByText('OTHER')).toBeNull();
  for (const answer of answers) answer({ status: 0, data: [{ id: 2, trackingNumberSeq: 'OWN' }] });
  expect(await screen.findByText('OWN')).toBeTruthy();
});
