import type { ChartPoint } from '@yav/ui';
import { httpApiProvider } from '../server/HttpApiProvider';
import type { ServerRecord } from '../values/records';

export type MobileChartData = {
  chartName?: string;
  chartType?: string;
  valueList?: ChartPoint[];
  /** The action view that draws the chart in place of the values. */
  metaActionName?: string | null;
};

export type MobileDashboardData = {
  dashboardLineList?: { chartList?: MobileChartData[] }[];
};

const listRecords = async (model: string): Promise<ServerRecord[] | undefined> => {
  const reply = await httpApiProvider.get({ url: `ws/rest/${model}` });
  return reply.data?.data;
};

const MODELS = 'com.zolvec.apps.mobilesettings.db';

export async function fetchDashboard({
  id,
}: {
  id?: number | null;
}): Promise<MobileDashboardData | null> {
  if (id == null) return null;
  const reply = await httpApiProvider.get({ url: `/ws/yav/mobiledashboard/${id}` });
  return reply.data?.object;
}

export async function fetchChartById(id: number): Promise<MobileChartData | undefined> {
  const reply = await httpApiProvider.get({ url: `/ws/yav/mobilechart/${id}` });
  return reply.data?.object;
}

export const fetchDashboardConfigs = () => listRecords(`${MODELS}.MobileDashboard`);

export const fetchWebViewConfigs = () => listRecords(`${MODELS}.MobileWebView`);

export async function fetchWebViewById({
  mobileWebViewId,
}: {
  mobileWebViewId: number;
}): Promise<ServerRecord | undefined> {
  const [record] = (await listRecords(`${MODELS}.MobileWebView/${mobileWebViewId}`)) ?? [];
  return record;
}
