/*
 * Tests how the details screen changes the status of an operation, against a fake server that
 * keeps the requests.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { ManufacturingModule } from '../manufacturingModule';
import { OperationOrderDetailsScreen } from './OperationOrderDetailsScreen';

const PLANNED = 3;
const operation = { id: 7, version: 3, operationName: 'Paint', statusSelect: PLANNED };

/**
 * The test's own handlers are spread last, so that they replace the default fetch of the same
 * route.
 */
const open = (server: object) =>
  renderInApp(<OperationOrderDetailsScreen route={{ params: { operationOrderId: 7 } }} />, {
    modules: [ManufacturingModule],
    server: { 'POST OperationOrder/7/fetch': () => found(operation), ...server },
  });

test.each([
  [{ codeStatus: 200, messageStatus: 'Well begun' }, 'Well begun'],
  [{ status: -1, data: { title: 'Error', message: 'Locked' } }, undefined],
])('a change sends the newest version, and %j is told', async (reply, message) => {
  // Each fetch answers with the next version: the screen opens with 3, the press reads 4, and 4 is
  // what the change has to carry.
  let version = 3;
  const { requests } = await open({
    'POST OperationOrder/7/fetch': () => found({ ...operation, version: version++ }),
    'PUT operation-order/7': () => reply,
  });
  await userEvent.press(await screen.findByRole('button', { name: 'Start' }));
  expect(requests.find(({ method }) => method === 'PUT')?.body).toEqual({ version: 4, status: 4 });
  if (message) expect(await screen.findByText(message)).toBeTruthy();
  // The server still gives the planned status, so the clock is ready whatever the reply was.
  expect(await screen.findByText('Ready')).toBeTruthy();
});

test('without a version nothing is changed', async () => {
  let answer = found(operation);
  const { requests } = await open({ 'POST OperationOrder/7/fetch': () => answer });
  const start = await screen.findByRole('button', { name: 'Start' });
  // From here on the fetch finds no record, so the read before the change brings no version and no
  // change may be sent.
  answer = found();
  await userEvent.press(start);
  expect(requests.filter(({ url }) => url.includes('operation-order'))).toEqual([]);
});
