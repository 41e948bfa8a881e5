export type HttpRequest = {
  method: string;
  url: string;
  headers?: Record<string, string>;
  body?: string | Buffer;
  /** Sends and keeps the cookies of the server. */
  hasCookies?: boolean;
};

export type HttpReply = { status: number; headers: Record<string, string>; body: Buffer };

/** The requests of the system's HTTP client, OkHttp, with the cookies that it keeps by server. */
export class Network {
  private readonly cookies = new Map<string, Map<string, string>>();

  clearCookies = () => this.cookies.clear();

  async send({ method, url, headers = {}, body, hasCookies }: HttpRequest): Promise<HttpReply> {
    for (const [name, value] of Object.entries(headers)) {
      if (/[^\t\x20-\x7e]/.test(value)) throw new Error(`Unexpected char in ${name} value`);
    }
    const { host } = new URL(url);
    const cookies = this.cookies.get(host) ?? new Map<string, string>();
    this.cookies.set(host, cookies);
    const kept = [...cookies].map((cookie) => cookie.join('=')).join('; ');

    // It counts the body's bytes by itself.
    const { 'Content-Length': _, ...sent } = headers;
    const reply = await fetch(url, {
      method,
      headers: hasCookies && kept ? { ...sent, Cookie: kept } : sent,
      body: typeof body === 'string' ? body : body && new Uint8Array(body),
    });
    const newCookies = reply.headers.getSetCookie();
    for (const cookie of hasCookies ? newCookies : []) {
      const [name, ...value] = cookie.split(';')[0].split('=');
      cookies.set(name, value.join('='));
    }
    return {
      status: reply.status,
      headers: { ...Object.fromEntries(reply.headers), 'set-cookie': newCookies.join(', ') },
      body: Buffer.from(await reply.arrayBuffer()),
    };
  }
}
