/** A request as tests read it: no header, so no token or cookie, and no password. */
export type LoggedRequest = {
  method: string;
  path: string;
  query: string;
  body: unknown;
  /** Null while the call hasn't been answered. */
  status: number | null;
};

const longest = 5_000;

export class RequestLog {
  private requests: LoggedRequest[] = [];

  add(request: LoggedRequest): LoggedRequest {
    const { body } = request;
    const isSecret = typeof body === 'object' && body !== null && 'password' in body;
    const entry = isSecret ? { ...request, body: { ...body, password: '…' } } : request;
    this.requests.push(entry);
    if (this.requests.length > longest) this.requests.shift();
    return entry;
  }

  list(): LoggedRequest[] {
    return this.requests;
  }

  clear(): void {
    this.requests = [];
  }
}
