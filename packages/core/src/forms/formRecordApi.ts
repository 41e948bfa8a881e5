import { getActionApi } from '../server/actionApiProvider';
import { getModelApi } from '../server/modelApiProvider';

export type RecordData = Record<string, any>;
export type WrittenRecord = { modelName: string; data: RecordData };
export type RecordOfModel = { modelName: string; id: number | string };

const mapBodyFields = (data: RecordData) =>
  Object.fromEntries(Object.keys(data).map((key) => [`data.${key}`, key]));

export const createRecord = ({ modelName, data }: WrittenRecord) =>
  getActionApi().send({
    method: 'put',
    url: `ws/rest/${modelName}`,
    body: { data },
    description: `create new ${modelName}`,
    matchers: { modelName, id: Date.now(), fields: mapBodyFields(data) },
  });

export const updateRecord = ({ modelName, data }: WrittenRecord) =>
  getActionApi().send({
    method: 'post',
    url: `ws/rest/${modelName}/${data.id}`,
    body: { data },
    description: `update ${modelName} with id ${data.id}`,
    matchers: { modelName, id: data.id, fields: mapBodyFields(data) },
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
