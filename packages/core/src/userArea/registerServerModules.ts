import { registerDashboardModule } from '../dashboards/registerDashboardModule';
import { registerWebViewModule } from '../dashboards/registerWebViewModule';
import { modulesProvider } from '../modules/modulesProvider';
import { callServer } from '../server/callServer';
import { getFirstData } from '../server/getApiResponseData';
import { watchSession } from '../server/openSession';
import { getLoggedUser } from './userAreaApi';

/** Adds the dashboards and web views that the server defines for the user who has logged in. */
export async function registerServerModules(userId: number): Promise<void> {
  // What the last user was offered must not await the next one.
  for (const name of ['app-dashboard', 'app-webview']) modulesProvider.registerModule({ name });
  const isSameSession = watchSession();
  const outcome = await callServer(getLoggedUser, userId);
  if (!isSameSession()) return;
  // Without the user's roles only what everybody may see is added.
  const user = (outcome.kind === 'done' && getFirstData(outcome.body.data)) || {};
  await Promise.all([registerDashboardModule(user), registerWebViewModule(user)]);
}
