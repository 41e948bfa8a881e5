import { modulesProvider } from '../modules/modulesProvider';
import { watchSession } from '../server/openSession';
import type { ServerRecord } from '../values/records';
import { createDashboardScreens } from './createDashboardScreens';
import { fetchDashboardConfigs } from './dashboardApi';
import { filterAuthorizedMenus } from './filterAuthorizedMenus';

/** Adds the server's dashboards to the app; those of an earlier login give way to them. */
export async function registerDashboardModule(user: Partial<ServerRecord>): Promise<void> {
  const isSameSession = watchSession();
  const records = await fetchDashboardConfigs().catch(() => []);
  if (!isSameSession()) return;
  const { menus, screens } = createDashboardScreens(records);
  modulesProvider.registerModule({
    name: 'app-dashboard',
    menus: filterAuthorizedMenus(menus, user),
    screens,
  });
}
