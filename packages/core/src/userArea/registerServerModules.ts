import { registerDashboardModule } from '../dashboards/registerDashboardModule';
import { registerWebViewModule } from '../dashboards/registerWebViewModule';
import { callServer } from '../server/callServer';
import { getFirstData } from '../server/getApiResponseData';
import { getLoggedUser } from './userAreaApi';

/** Adds the dashboards and web views that the server defines for the user who has logged in. */
export async function registerServerModules(userId: number): Promise<void> {
  const outcome = await callServer(getLoggedUser, userId);
  // Without the user's roles only what everybody may see is added.
  const user = (outcome.kind === 'done' && getFirstData(outcome.body.data)) || {};
  await registerDashboardModule(user);
  await registerWebViewModule(user);
}
