import { httpApiProvider } from '../server/HttpApiProvider';
import type { LooseRecord } from '../values/records';

export type ChartValues = LooseRecord;

export type ChartSearchField = {
  name: string;
  title?: string;
  type?: string;
  widgetAttrs?: ChartValues;
  selectionList?: { value: unknown; title: string }[];
  /** The model of a relational field. */
  target?: string;
};

export type ChartDefinition = {
  title?: string;
  series: { type: string }[];
  /** The server action that gives the first parameters. */
  onInit?: string;
  search?: ChartSearchField[];
};

/** Which chart an action view shows, and the context that goes with its later requests. */
export async function fetchActionView({
  actionViewName,
}: {
  actionViewName: string;
}): Promise<{ chartName: string; context: ChartValues }> {
  const reply = await httpApiProvider.post({
    url: `/ws/action/${actionViewName}`,
    data: { data: { context: { _id: null } }, model: 'com.zolvec.meta.db.MetaAction' },
  });
  const view = reply.data?.data[0].view;
  return { chartName: view.views[0].name, context: view.context };
}

export async function fetchTypeChart({
  chartName,
}: {
  chartName: string;
}): Promise<ChartDefinition> {
  const reply = await httpApiProvider.get({ url: `/ws/meta/chart/${chartName}` });
  return reply.data?.data;
}

export async function getChartParameter({
  action,
  chartName,
  context,
}: {
  action: string;
  chartName: string;
  context: ChartValues;
}): Promise<ChartValues> {
  const reply = await httpApiProvider.post({
    url: 'ws/action',
    data: {
      action,
      data: { context: { ...context, _chart: chartName } },
      model: 'com.zolvec.script.ScriptBindings',
    },
  });
  return reply.data?.data[0].values;
}

export async function fetchChartDataset({
  chartName,
  parameter,
  context,
}: {
  chartName: string;
  parameter: ChartValues;
  context: ChartValues;
}): Promise<ChartValues[] | undefined> {
  const reply = await httpApiProvider.post({
    url: `/ws/meta/chart/${chartName}`,
    data: { data: { ...parameter, ...context }, fields: ['dataset'] },
  });
  return reply.data?.data.dataset;
}
