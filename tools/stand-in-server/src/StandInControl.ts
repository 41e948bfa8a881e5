import type { StoredRecord } from './database/Database.ts';
import type { Fault } from './http/Faults.ts';
import type { LoggedRequest } from './http/RequestLog.ts';
import type { ServerSettings } from './ServerSettings.ts';

/** Steers a running stand-in server from a test. */
export class StandInControl {
  private address: string;

  constructor(serverUrl: string) {
    this.address = `${serverUrl.replace(/\/+$/, '')}/__control`;
  }

  private async call<Result>(method: string, path: string, body?: unknown): Promise<Result> {
    const reply = await fetch(`${this.address}/${path}`, {
      method,
      ...(body !== undefined && {
        body: JSON.stringify(body),
        headers: { 'Content-Type': 'application/json' },
      }),
    });
    const result: any = await reply.json();
    if (!reply.ok || result.status === -1) {
      throw new Error(result.messageStatus ?? result.data?.message ?? `Status ${reply.status}`);
    }
    return result;
  }

  /** Sample data, settings and faults as at the start; everybody is logged out. */
  reset(): Promise<void> {
    return this.call('POST', 'reset');
  }

  /** Strikes the next call that matches, or as many as `times` says. */
  addFault(fault: Fault): Promise<void> {
    return this.call('POST', 'faults', fault);
  }

  clearFaults(): Promise<void> {
    return this.call('DELETE', 'faults');
  }

  expireSessions(): Promise<void> {
    return this.call('POST', 'sessions/expire');
  }

  changeSettings(settings: Partial<ServerSettings>): Promise<ServerSettings> {
    return this.call('POST', 'settings', settings);
  }

  /** The service calls that came in, oldest first. */
  requests(): Promise<LoggedRequest[]> {
    return this.call('GET', 'requests');
  }

  clearRequests(): Promise<void> {
    return this.call('DELETE', 'requests');
  }

  /** A record as the server holds it: relations are ids. The model's short name will do. */
  record(model: string, id: number): Promise<StoredRecord> {
    return this.call('GET', `records/${model}/${id}`);
  }

  records(model: string): Promise<StoredRecord[]> {
    return this.call('GET', `records/${model}`);
  }

  createRecord(model: string, values: Record<string, unknown>): Promise<StoredRecord> {
    return this.call('POST', `records/${model}`, values);
  }

  /** A change made by somebody else: it raises the version. */
  changeRecord(model: string, id: number, values: Record<string, unknown>): Promise<StoredRecord> {
    return this.call('POST', `records/${model}/${id}`, values);
  }
}
