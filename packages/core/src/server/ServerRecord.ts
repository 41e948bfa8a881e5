/** A record of the server. Which fields it holds depends on what was asked for. */
export type ServerRecord = { id: number; version?: number; [field: string]: any };
