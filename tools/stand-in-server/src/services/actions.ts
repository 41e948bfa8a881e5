/*
 * Runs a named server action, with the name taken either from the body or from the path. The
 * suite's own actions are merged with those for charts and printing, and on equal names the later
 * group wins.
 */
import { ServiceFailure } from '../database/ServiceFailure.ts';
import type { Route, ServiceCall } from '../http/routes.ts';
import { chartActions } from './charts.ts';
import { printingActions } from './printing.ts';

function run(call: ServiceCall, name: string) {
  const { suite } = call;
  const actions: typeof suite.actions = {
    ...suite.actions,
    ...chartActions(suite.dashboards),
    ...printingActions,
  };
  // Looks at own keys alone, so a name such as toString is not taken for an action. An action that
  // returns nothing is answered with an empty object.
  const action = Object.hasOwn(actions, name) ? actions[name] : undefined;
  if (!action) throw new ServiceFailure('Unknown action', name);
  return { status: 0, data: [action(call) ?? {}] };
}

export const actionRoutes: Route[] = [
  { method: 'POST', path: '/ws/action', handle: (call) => run(call, call.body.action) },
  { method: 'POST', path: '/ws/action/:name', handle: (call) => run(call, call.params.name) },
];
