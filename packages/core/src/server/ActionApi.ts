import type { ServerReply } from './RestResponse';

export type ActionRequest = {
  /** Path of the service, relative to the server address. */
  url: string;
  method: 'get' | 'post' | 'put' | 'delete';
  body?: unknown;
  /** Plain words that name the operation. */
  description?: string;
  matchers?: {
    modelName?: string;
    id?: number | string;
    /** Each body path with the record field that it carries. */
    fields?: Record<string, string>;
  };
};

/** A channel through which records are changed. */
export interface ActionApi {
  isAvailable(): Promise<boolean>;
  send<Row = any>(request: ActionRequest): Promise<ServerReply<Row>>;
  synchronize(): Promise<unknown>;
}
