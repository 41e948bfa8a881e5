import { httpApiProvider } from '../server/HttpApiProvider';
import type { ServerReply } from '../server/RestResponse';
import type { Criteria } from '../server/SearchCriterion';
import type { ServerRecord } from '../values/records';
import type { StudioSelectionItem } from './StudioField';

type OfModel = { modelName?: string | null };

export const DATA_PAGE_SIZE = 10;
const DEFAULT_SEARCH_FIELDS = ['name'];

const searchAll = (model: string, criteria: Criteria) =>
  httpApiProvider.post({
    url: `ws/rest/${model}/search`,
    data: { data: { operator: 'and', criteria }, limit: null },
  });

/** The custom fields that the app shows of a model; of one container field when `type` is given. */
export async function fetchJsonFieldsOfModel({
  modelName,
  type,
}: OfModel & { type?: string | null }): Promise<ServerReply | null> {
  if (!modelName) return null;
  return searchAll('com.zolvec.meta.db.MetaJsonField', [
    { fieldName: 'model', operator: '=', value: modelName },
    { fieldName: 'isVisibleInMobileApp', operator: '=', value: true },
    ...(type ? [{ fieldName: 'modelField', operator: '=', value: type } as const] : []),
  ]);
}

/** The container fields of a model. */
export async function fetchObjectModelTypes({ modelName }: OfModel): Promise<ServerReply | null> {
  if (!modelName) return null;
  return searchAll('com.zolvec.meta.db.MetaField', [
    { fieldName: 'metaModel.fullName', operator: '=', value: modelName },
    { fieldName: 'json', operator: '=', value: true },
  ]);
}

export async function fetchObject({
  modelName,
  id,
}: OfModel & { id?: number | null }): Promise<ServerReply | null> {
  if (!modelName || id == null) return null;
  return httpApiProvider.get({ url: `ws/rest/${modelName}/${id}` });
}

export type WrittenCustomFields = OfModel & {
  id?: number | null;
  version?: number;
  /** From container field to its JSON text. */
  values: Record<string, string>;
};

export async function updateJsonFieldsObject({
  modelName,
  id,
  version,
  values,
}: WrittenCustomFields): Promise<ServerReply | null> {
  // Without an id the server would create a record.
  if (!modelName || id == null) return null;
  return httpApiProvider.post({
    url: `ws/rest/${modelName}`,
    data: { data: { ...values, id, version } },
  });
}

export async function fetchMetaConfig({
  modelName,
}: OfModel): Promise<ServerReply | null | undefined> {
  if (!modelName) return null;
  try {
    return await httpApiProvider.get({ url: `ws/meta/fields/${modelName}` });
  } catch {
    console.warn(`The fields of ${modelName} could not be read.`);
    return undefined;
  }
}

/** The fields that name a record of the model. */
export async function fetchModelFields({ modelName }: OfModel): Promise<string[]> {
  const reply = await fetchMetaConfig({ modelName });
  const fields: { name: string; nameColumn?: boolean }[] = reply?.data?.data?.fields ?? [];
  const names = fields.filter(({ nameColumn }) => nameColumn).map(({ name }) => name);
  return names.length > 0 ? names : DEFAULT_SEARCH_FIELDS;
}

/** The choice of a selection field that is kept in the container field `attrsPanelName`. */
export async function fetchSelectionOptions({
  modelName,
  attrsPanelName,
  fieldName,
}: OfModel & { attrsPanelName?: string | null; fieldName: string }): Promise<
  Pick<StudioSelectionItem, 'title' | 'value'>[]
> {
  const reply = await fetchMetaConfig({ modelName });
  const field = reply?.data?.data?.jsonFields?.[attrsPanelName ?? '']?.[fieldName];
  const items: StudioSelectionItem[] = field?.selectionList ?? [];
  return [...items]
    .sort((first, second) => (first.order ?? 0) - (second.order ?? 0))
    .map(({ title, value }) => ({ title, value }));
}

export type DataSearch = OfModel & {
  domain?: string | null;
  searchValue?: string | null;
  page?: number;
  criteria?: Criteria;
  searchFields: string[];
};

/** A page of the records that a custom field may link to. */
export async function fetchData({
  modelName,
  domain,
  searchValue,
  page = 0,
  criteria = [],
  searchFields,
}: DataSearch): Promise<ServerRecord[] | null> {
  if (!modelName) return null;
  const textCriteria: Criteria = searchValue
    ? [
        {
          operator: 'or',
          criteria: searchFields.map((fieldName) => ({
            fieldName,
            operator: 'like',
            value: searchValue,
          })),
        },
      ]
    : [];
  const reply = await httpApiProvider.post({
    url: `ws/rest/${modelName}/search`,
    data: {
      data: { _domain: domain, criteria: [...criteria, ...textCriteria] },
      fields: searchFields,
      limit: DATA_PAGE_SIZE,
      offset: DATA_PAGE_SIZE * page,
      translate: true,
    },
  });
  return reply.data?.data ?? [];
}

/** Runs the server action of a button on the record being edited. */
export const executeButtonAction = (
  action: string | null | undefined,
  model: string | null | undefined,
  context: object | undefined,
): Promise<ServerReply> =>
  httpApiProvider.post({
    url: 'ws/action',
    data: { action, data: { context: { ...context } }, model },
  });
