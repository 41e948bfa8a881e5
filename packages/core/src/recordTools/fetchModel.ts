import { getModelApi } from '../server/modelApiProvider';
import type { RecordReference } from '../server/RecordReference';
import type { ServerRecord } from '../values/records';

/** Reads a whole record of any model; nothing when it isn't there. */
export async function fetchModel({
  model,
  modelId,
}: Partial<RecordReference>): Promise<ServerRecord | null> {
  if (!model || modelId == null) return null;
  const reply = await getModelApi().get({ modelName: model, id: modelId });
  const records = reply?.data?.data;
  return Array.isArray(records) ? (records[0] ?? null) : null;
}
