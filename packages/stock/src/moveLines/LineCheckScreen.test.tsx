/*
 * Drives the check screen with a stub picker, scanning product 1 and then product 2 where 2 is
 * expected.
 */
import { act, screen } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { StockModule } from '../stockModule';
import { LineCheckScreen } from './LineCheckScreen';

test('the right product ends the warning of a wrong one, which is not closed before the next scan', async () => {
  const onChecked = jest.fn();
  // Takes the handler that the screen gives its picker, so the test can scan without a camera or a
  // search field.
  let scan: (picked: { id: number }) => void = () => {};
  await renderInApp(
    <LineCheckScreen
      header={null}
      expectedId={2}
      errorText="Stock_ErrorProduct"
      onChecked={onChecked}
      renderPicker={(handlePick) => {
        scan = handlePick;
        return null;
      }}
    />,
    { modules: [StockModule] },
  );
  await act(async () => scan({ id: 1 }));
  expect(screen.getByText('Warning')).toBeTruthy();
  // The warning is left open on purpose before this second scan.
  await act(async () => scan({ id: 2 }));
  expect(screen.queryByText('Warning')).toBeNull();
  expect(onChecked).toHaveBeenCalledWith({ id: 2 });
});
