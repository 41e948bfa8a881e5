/*
 * Writes the server's answers: JSON, files and failures. sendFailure tells failures apart by
 * class: a ServiceFailure travels as an ordinary HTTP answer with the error in its body, anything
 * else under an HTTP error status. A Fault goes through spoil, which turns it into one of these
 * two kinds or leaves the answer alone.
 */
import type { ServerResponse } from 'node:http';
import type { Translations } from '../database/recordReply.ts';
import { ServiceFailure } from '../database/ServiceFailure.ts';
import { translate } from '../services/translate.ts';
import type { Fault } from './Faults.ts';
import { HttpFailure } from './HttpFailure.ts';
import type { FileReply } from './routes.ts';

export function sendJson(response: ServerResponse, status: number, body: unknown): void {
  response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8' });
  response.end(JSON.stringify(body));
}

export function sendFile(response: ServerResponse, file: FileReply): void {
  response.setHeader('Content-Type', file.type);
  response.setHeader('Content-Length', file.content.length);
  response.setHeader('Cache-Control', 'private, max-age=60');
  // Uploaded files stay files: a browser must not run one as a page of this address.
  response.setHeader(
    'Content-Security-Policy',
    "default-src 'none'; style-src 'unsafe-inline'; sandbox",
  );
  response.setHeader('X-Content-Type-Options', 'nosniff');
  if (file.fileName) {
    // Header values can't carry every character, so the name goes as percent-encoded UTF-8:
    // "é.png" becomes "%C3%A9.png".
    const name = encodeURIComponent(file.fileName);
    response.setHeader('Content-Disposition', `inline; filename*=UTF-8''${name}`);
  }
  response.end(file.content);
}

export function sendFailure(response: ServerResponse, error: unknown, texts?: Translations): void {
  if (error instanceof ServiceFailure) {
    const { title, message, details } = error;
    // The details are spread last, so they may replace the title or message.
    sendJson(response, 200, translate({ status: -1, data: { title, message, ...details } }, texts));
    return;
  }
  const status = error instanceof HttpFailure ? error.status : 500;
  const messageStatus = error instanceof Error ? error.message : String(error);
  // An HttpFailure is a deliberate refusal; any other error is logged here, since the client gets
  // only its message.
  if (!(error instanceof HttpFailure)) console.error(error);
  sendJson(response, status, translate({ codeStatus: status, messageStatus }, texts));
}

/** Says whether the fault took the place of the answer. */
export function spoil(
  response: ServerResponse,
  { silent, status, title, message }: Fault,
): boolean {
  // Nothing is written: the caller must not answer either.
  if (silent) return true;
  if (status !== undefined && status !== -1) {
    sendFailure(response, new HttpFailure(status, message ?? `Refused with ${status}.`));
    return true;
  }
  // Without a status, a message is enough for a service failure; a title alone is not.
  if (status === -1 || message !== undefined) {
    sendFailure(response, new ServiceFailure(title ?? 'Error', message ?? 'Refused.'));
    return true;
  }
  return false;
}
