import { ServiceFailure } from '../database/ServiceFailure.ts';
import type { Route, ServiceCall } from '../http/routes.ts';
import { chartActions } from './dashboards.ts';
import { printingActions } from './printing.ts';

const actions: Record<string, (call: ServiceCall) => unknown> = {
  ...chartActions,
  ...printingActions,
  'action-order-pickup': () => ({ reload: true }),
};

function run(call: ServiceCall, name: string) {
  const action = actions[name];
  if (!action) throw new ServiceFailure('Unknown action', name);
  return { status: 0, data: [action(call)] };
}

export const actionRoutes: Route[] = [
  { method: 'POST', path: '/ws/action', handle: (call) => run(call, call.body.action) },
  { method: 'POST', path: '/ws/action/:name', handle: (call) => run(call, call.params.name) },
];
