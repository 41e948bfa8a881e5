/** Names one record of the server. */
export type RecordReference = { model: string; modelId: number };
