import { formatRequestBody } from '../values/records';
import type { ActionRequest } from './ActionApi';
import { getActionApi } from './actionApiProvider';

type RecordWrite = Pick<ActionRequest, 'description'> & {
  model: string;
  /** As it is to be sent; one without an id is created. */
  data: { id?: number | null; [field: string]: unknown };
  /** For services that want the id in the address too. */
  isIdInUrl?: boolean;
};

/** Creates a record, or changes the one whose id the data hold, through the service of all models. */
export function writeRecord({ model, data, description, isIdInUrl = false }: RecordWrite) {
  const isNew = data.id == null;
  return getActionApi().send({
    url: `/ws/rest/${model}${isIdInUrl && !isNew ? `/${data.id}` : ''}`,
    method: isNew ? 'put' : 'post',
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
