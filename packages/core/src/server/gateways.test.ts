import type { ActionApi } from './ActionApi';
import { GatewayActionApi } from './GatewayActionApi';

const channel = (isAvailable: boolean): ActionApi => ({
  isAvailable: async () => isAvailable,
  send: jest.fn(async () => ({ status: 200 })),
  synchronize: jest.fn(async () => {}),
});

test('a call goes to the first channel that is available, else it fails', async () => {
  const [closed, open, spare] = [channel(false), channel(true), channel(true)];
  const request = { url: 'ws/x', method: 'get' as const };
  await new GatewayActionApi([closed, open, spare]).send(request);
  expect(closed.send).not.toHaveBeenCalled();
  expect(open.send).toHaveBeenCalledWith(request);
  expect(spare.send).not.toHaveBeenCalled();

  await expect(new GatewayActionApi([closed]).send(request)).rejects.toThrow(
    'No provider available, please check your configuration.',
  );
});
