import { AppState } from 'react-native';

export type RawRequest = {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string;
  /** Lets a browser send the cookies of another address than the page's own. */
  withCredentials?: boolean;
  /** Lets the screen be drawn first: sending takes as long as a frame on a slow phone. */
  canWait?: boolean;
};

export type RawReply = {
  status: number;
  /** Empty on a phone, and from servers that speak HTTP/2. */
  statusText: string;
  /** By their names in small letters. */
  headers: Record<string, string>;
  text: string;
};

// Long enough for a slow report, short enough that a lost reply is told to the user.
const LONGEST_WAIT_MS = 60_000;

function readHeaders(text: string): Record<string, string> {
  const lines = text.split(/\r?\n/).filter((line) => line.includes(':'));

  return Object.fromEntries(
    lines.map((line) => {
      const end = line.indexOf(':');
      return [line.slice(0, end).trim().toLowerCase(), line.slice(end + 1).trim()];
    }),
  );
}

/** Sends through the system, which keeps the cookies. Rejects only when there is no reply. */
export function sendHttpRequest(request: RawRequest): Promise<RawReply> {
  return new Promise((resolve, reject) => {
    // Not `fetch`: a phone gives it no cookies to read and no longest wait.
    const call = new XMLHttpRequest();
    call.open(request.method, request.url);
    call.timeout = LONGEST_WAIT_MS;
    if (request.withCredentials) call.withCredentials = true;
    for (const [name, value] of Object.entries(request.headers)) call.setRequestHeader(name, value);

    const failWithoutReply = () => reject(new Error('Network Error'));
    call.onload = () => {
      // Android tells a failure that has no words of its own as a load.
      if (call.status === 0) return failWithoutReply();
      resolve({
        status: call.status,
        statusText: call.statusText ?? '',
        headers: readHeaders(call.getAllResponseHeaders() ?? ''),
        text: call.responseText,
      });
    };
    call.onerror = failWithoutReply;
    call.onabort = () => reject(new Error('Request aborted'));
    call.ontimeout = () => reject(new Error('The server has not answered in time'));
    const send = () => call.send(request.body);
    // Android stops the timers of an app in the background.
    if (request.canWait && AppState.currentState === 'active') setTimeout(send);
    else send();
  });
}
