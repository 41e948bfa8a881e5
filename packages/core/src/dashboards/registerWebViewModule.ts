import { modulesProvider } from '../modules/modulesProvider';
import { watchSession } from '../server/openSession';
import type { ServerRecord } from '../values/records';
import { createWebViewScreens } from './createWebViewScreens';
import { fetchWebViewConfigs } from './dashboardApi';
import { filterAuthorizedMenus } from './filterAuthorizedMenus';

/** Adds the server's web views to the app; those of an earlier login give way to them. */
export async function registerWebViewModule(user: Partial<ServerRecord>): Promise<void> {
  const isSameSession = watchSession();
  const records = await fetchWebViewConfigs().catch(() => []);
  if (!isSameSession()) return;
  const { menus, screens } = createWebViewScreens(records);
  modulesProvider.registerModule({
    name: 'app-webview',
    menus: filterAuthorizedMenus(menus, user),
    screens,
  });
}
