export type SentRequest = { method: string; url: string; body: any };

/** Gives the body of the reply, or a promise of it: a test that holds it back makes a slow server. */
type ScriptedAnswer = (request: SentRequest) => unknown;

/** By method and a part of the address: `{ 'PUT stock-move-line': () => ({ object: {} }) }`. */
export type ServerScript = Record<string, ScriptedAnswer>;

/** The reply of a search or fetch that finds these records. */
export const found = (...data: object[]) => ({ status: 0, data, total: data.length });

function findAnswer(script: ServerScript, { method, url }: SentRequest): ScriptedAnswer {
  const [, answer] =
    Object.entries(script).find(([route]) => {
      const [routeMethod, part] = route.split(' ');
      return routeMethod === method && url.includes(part);
    }) ?? [];
  return answer ?? (() => found());
}

/**
 * Stands in for the company's server. An answer that rejects is a server that can't be reached, or
 * with `{ status: 404 }` one that says no.
 */
export function serveRequests(script: ServerScript): SentRequest[] {
  const requests: SentRequest[] = [];

  class ScriptedHttpRequest {
    status = 200;
    responseText = '';
    onload = () => {};
    onerror = () => {};
    private method = '';
    private url = '';

    open(method: string, url: string) {
      this.method = method;
      this.url = url;
    }
    setRequestHeader() {}
    getAllResponseHeaders() {
      return '';
    }
    async send(body?: string) {
      const request = { method: this.method, url: this.url, body: body && JSON.parse(body) };
      requests.push(request);
      try {
        const answer = await findAnswer(script, request)(request);
        // A page isn't JSON.
        this.responseText = typeof answer === 'string' ? answer : JSON.stringify(answer);
      } catch (failure) {
        const { status } = (failure ?? {}) as { status?: number };
        if (!status) return this.onerror();
        this.status = status;
        this.responseText = '{}';
      }
      this.onload();
    }
  }

  globalThis.XMLHttpRequest = ScriptedHttpRequest as any;
  return requests;
}
