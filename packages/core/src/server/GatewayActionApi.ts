import type { ActionApi, ActionRequest } from './ActionApi';
import { firstAvailable } from './firstAvailable';

/** Passes each change to the first of its channels that is available. */
export class GatewayActionApi implements ActionApi {
  constructor(private apis: ActionApi[]) {}

  isAvailable = async () => (await firstAvailable(this.apis)).isAvailable();
  send = async (request: ActionRequest) => (await firstAvailable(this.apis)).send(request);

  async synchronize() {
    for (const api of this.apis) void api.synchronize();
  }
}
