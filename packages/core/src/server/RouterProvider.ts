import { httpApiProvider } from './HttpApiProvider';
import { SessionEnded } from './openSession';

type Routes = Record<string, string>;
export type RouteTable = { YAV6: Routes; YAV7: Routes };

const CLASS_NOT_FOUND = 'java.lang.ClassNotFoundException';

const BUILT_IN_ROUTES: RouteTable = {
  YAV6: {
    App: '/ws/rest/com.zolvec.apps.base.db.App',
    AppBase: '/ws/rest/com.zolvec.apps.base.db.AppBase',
    AppCrm: '/ws/rest/com.zolvec.apps.base.db.AppCrm',
    AppExpense: '/ws/rest/com.zolvec.apps.base.db.AppExpense',
    AppHelpdesk: '/ws/rest/com.zolvec.apps.base.db.AppHelpdesk',
    AppStock: '/ws/rest/com.zolvec.apps.base.db.AppStock',
    AppSupplychain: '/ws/rest/com.zolvec.apps.base.db.AppSupplychain',
    AppTimesheet: '/ws/rest/com.zolvec.apps.base.db.AppTimesheet',
    AppMobileSettings: '/ws/rest/com.zolvec.apps.base.db.AppMobileSettings',
    AppProduction: '/ws/rest/com.zolvec.apps.base.db.AppProduction',
    AppSale: '/ws/rest/com.zolvec.apps.base.db.AppSale',
    AppProject: '/ws/rest/com.zolvec.apps.base.db.AppProject',
    TraceBack: '/ws/rest/com.zolvec.exception.db.TraceBack',
    EmailAddress: '/ws/rest/com.zolvec.apps.message.db.EmailAddress',
    MailMessages: '/ws/rest/com.zolvec.mail.db.MailMessage/messages',
  },
  YAV7: {
    App: '/ws/rest/com.zolvec.studio.db.App',
    AppBase: '/ws/rest/com.zolvec.studio.db.AppBase',
    AppCrm: '/ws/rest/com.zolvec.studio.db.AppCrm',
    AppExpense: '/ws/rest/com.zolvec.studio.db.AppExpense',
    AppHelpdesk: '/ws/rest/com.zolvec.studio.db.AppHelpdesk',
    AppStock: '/ws/rest/com.zolvec.studio.db.AppStock',
    AppSupplychain: '/ws/rest/com.zolvec.studio.db.AppSupplychain',
    AppTimesheet: '/ws/rest/com.zolvec.studio.db.AppTimesheet',
    AppMobileSettings: '/ws/yav/mobilesettings',
    AppProduction: 'ws/rest/com.zolvec.studio.db.AppProduction',
    AppSale: 'ws/rest/com.zolvec.studio.db.AppSale',
    AppProject: '/ws/rest/com.zolvec.studio.db.AppProject',
    TraceBack: '/ws/rest/com.zolvec.apps.base.db.TraceBack',
    EmailAddress: '/ws/rest/com.zolvec.message.db.EmailAddress',
    MailMessages: '/ws/messages',
  },
};

function isClassNotFound(body: any) {
  return [body?.data?.cause, body?.data?.causeClass].some(
    (text) => typeof text === 'string' && text.includes(CLASS_NOT_FOUND),
  );
}

class Router {
  private retrocompatibility = true;
  routes: RouteTable = BUILT_IN_ROUTES;

  init({
    retrocompatibility,
    routesDefinition,
  }: {
    retrocompatibility?: boolean;
    routesDefinition?: Partial<RouteTable>;
  }) {
    this.enableRetrocompatibilityWithYAVv6(retrocompatibility ?? false);
    this.addRoutes(routesDefinition);
  }

  enableRetrocompatibilityWithYAVv6(isEnabled: boolean) {
    this.retrocompatibility = isEnabled;
  }

  addRoutes(definition?: Partial<RouteTable>) {
    this.routes = {
      YAV6: { ...this.routes.YAV6, ...definition?.YAV6 },
      YAV7: { ...this.routes.YAV7, ...definition?.YAV7 },
    };
  }

  /** The path of a route key on the server at hand; nothing for an unknown key. */
  async get(key: string): Promise<string | undefined> {
    const newer = this.routes.YAV7[key];
    const older = this.routes.YAV6[key];
    if (!this.retrocompatibility || !older) return newer;

    try {
      const reply = await httpApiProvider.get({ url: older });
      return isClassNotFound(reply?.data) ? newer : older;
    } catch (failure) {
      if (failure instanceof SessionEnded) throw failure;
      return newer;
    }
  }
}

export const RouterProvider = new Router();
