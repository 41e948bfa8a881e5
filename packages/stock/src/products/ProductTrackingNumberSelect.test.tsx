/*
 * Checks that the select shows its add button only for a tracking number picked for the current
 * product. The search bar is replaced by a mock that records its props, through which the test
 * plays the user's pick.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ProductTrackingNumberSelect } from './ProductTrackingNumberSelect';

/**
 * The `mock` prefix is needed: Jest hoists `jest.mock` above the imports and rejects factories
 * that refer to other outer variables.
 */
const mockSearchBar = jest.fn();
jest.mock('../trackingNumbers/TrackingNumberSearchBar', () => ({
  TrackingNumberSearchBar: (props: object) => {
    mockSearchBar(props);
    return null;
  },
}));

const BATCH = { id: 4, trackingNumberSeq: 'LOT-4' };
/**
 * Uses the props of the latest render, so the pick counts for the product shown at that moment.
 */
const pick = (picked: object | null) =>
  act(async () => mockSearchBar.mock.lastCall[0].onChange(picked));
const addButton = () => screen.queryByRole('button', { name: 'Base_Add' });

test('offers to add what is picked, for the product that it was picked for', async () => {
  const handleAdd = jest.fn();
  const select = (productId: number, visible = true) => (
    <ProductTrackingNumberSelect
      product={{ id: productId }}
      visible={visible}
      trackingScanKey="tracking_test"
      onAddTrackingNumber={handleAdd}
    />
  );
  await render(select(1, false));
  expect(mockSearchBar).not.toHaveBeenCalled();

  await screen.rerender(select(1));
  expect(addButton()).toBeNull();
  await pick(BATCH);
  await fireEvent.press(addButton()!);
  expect(handleAdd).toHaveBeenCalledWith(BATCH);

  await screen.rerender(select(2));
  expect(addButton()).toBeNull();
  await screen.rerender(select(1));
  await pick(null);
  expect(addButton()).toBeNull();
});
