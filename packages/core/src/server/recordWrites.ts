import { formatRequestBody, isPlainObject, type LooseRecord } from '../values/records';
import type { ActionRequest } from './ActionApi';
import { getActionApi } from './actionApiProvider';

type RecordWrite = Pick<ActionRequest, 'description'> & {
  model: string;
  /** One without an id is created. What it refers to is sent by id. */
  data: { id?: number | null; [field: string]: unknown };
  /** For services that want the id in the address too. */
  isIdInUrl?: boolean;
  /** For services that create by "post" as well. */
  method?: ActionRequest['method'];
};

/**
 * What a record refers to goes by its id, alone or in a list. Of the rest, which may be old by now,
 * one server would check the version and refuse the write; another would take it for a change of
 * that other record. A related record that has no id yet is created along, so it goes with its fields.
 */
function toWritten(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(toWritten);
  if (!isPlainObject(value)) return value;
  return value.id == null ? getWrittenFields(value) : { id: value.id };
}

/** A record as it is sent to be stored. */
export const getWrittenFields = (record: LooseRecord): LooseRecord =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, toWritten(value)]));

/** Creates a record, or changes the one whose id the data hold, through the service of all models. */
export function writeRecord({
  model,
  data,
  description,
  isIdInUrl = false,
  method = data.id == null ? 'put' : 'post',
}: RecordWrite) {
  return getActionApi().send({
    url: `/ws/rest/${model}${isIdInUrl && data.id != null ? `/${data.id}` : ''}`,
    method,
    body: { data: getWrittenFields(data) },
    description,
    matchers: {
      modelName: model,
      id: data.id ?? Date.now(),
      fields: formatRequestBody(data, 'data').matchers,
    },
  });
}

type RecordRemoval = Pick<ActionRequest, 'description'> & { model: string; id: number };

export const removeRecord = ({ model, id, description }: RecordRemoval) =>
  getActionApi().send({
    url: `/ws/rest/${model}/${id}`,
    method: 'delete',
    description,
    matchers: { modelName: model, id },
  });
