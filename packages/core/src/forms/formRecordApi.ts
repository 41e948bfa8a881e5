import { getActionApi } from '../server/actionApiProvider';
import { getModelApi } from '../server/modelApiProvider';
import { writeRecord } from '../server/recordWrites';

export type RecordData = Record<string, any>;
export type WrittenRecord = { modelName: string; data: RecordData };
export type RecordOfModel = { modelName: string; id: number | string };

export const createRecord = ({ modelName, data }: WrittenRecord) =>
  writeRecord({ model: modelName, data, method: 'put', description: `create new ${modelName}` });

export const updateRecord = ({ modelName, data }: WrittenRecord) =>
  writeRecord({
    model: modelName,
    data,
    isIdInUrl: true,
    method: 'post',
    description: `update ${modelName} with id ${data.id}`,
  });

export const deleteRecord = ({ modelName, id }: RecordOfModel) =>
  getActionApi().send({
    method: 'delete',
    url: `ws/rest/${modelName}/${id}`,
    body: {},
    description: `delete ${modelName} with id ${id}`,
    matchers: { modelName, id, fields: {} },
  });

export const refreshRecord = ({ modelName, id }: RecordOfModel) =>
  getModelApi().get({ modelName, id });
