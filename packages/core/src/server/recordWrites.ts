import { formatRequestBody } from '../values/records';
import type { ActionRequest } from './ActionApi';
import { getActionApi } from './actionApiProvider';

type RecordWrite = Pick<ActionRequest, 'description'> & {
  model: string;
  /** As it is to be sent; one without an id is created. */
  data: { id?: number | null; [field: string]: unknown };
  /** For services that want the id in the address too. */
  isIdInUrl?: boolean;
  /** For services that create by "post" as well. */
  method?: ActionRequest['method'];
};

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
    body: { data },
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
