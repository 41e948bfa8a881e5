/*
 * Reads a request's body and address, and turns bad input into an HttpFailure with its own status,
 * so that sendFailure doesn't answer 500 for a client's mistake.
 */
import type { IncomingMessage } from 'node:http';
import { HttpFailure } from './HttpFailure.ts';

const largestBody = 50_000_000;

export async function readBody(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    // Checked before the chunk is kept; a body of exactly 50,000,000 bytes still passes.
    if (size > largestBody) throw new HttpFailure(413, 'The content is too large.');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

export function parseBody(request: IncomingMessage, bytes: Buffer): any {
  const isFile = request.headers['content-type']?.includes('octet-stream');
  if (bytes.length === 0 || isFile) return {};
  try {
    return JSON.parse(bytes.toString());
  } catch {
    throw new HttpFailure(400, 'The body is not JSON.');
  }
}

export function decoded(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    // decodeURIComponent throws on a broken escape such as "%zz".
    throw new HttpFailure(400, `The address ${path} is malformed.`);
  }
}
