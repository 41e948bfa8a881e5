/*
 * Asks the server for the field descriptions of one model. The result is null without a model
 * name, and an empty list when the request fails or its reply holds no fields.
 */
import { httpApiProvider } from '../server/HttpApiProvider';
import type { SelectionItem } from './TypeObject';

export type MetaField = { name: string; selectionList?: SelectionItem[] | null };

export async function fetchMetaConfig({
  modelName,
}: {
  modelName?: string | null;
}): Promise<MetaField[] | null> {
  if (!modelName) return null;
  try {
    const reply = await httpApiProvider.get({ url: `ws/meta/fields/${modelName}` });
    return reply.data?.data?.fields ?? [];
  } catch {
    return [];
  }
}
