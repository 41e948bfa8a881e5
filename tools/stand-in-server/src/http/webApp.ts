/*
 * Answers a GET or HEAD for the web build from a folder on disk. The path is resolved to a file,
 * or to index.html or a 404, then the file's extension decides the content type, and that in turn
 * whether the content is compressed. Headers go out before the file is streamed.
 */
import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { createGzip } from 'node:zlib';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};

/**
 * Formats such as PNG, JPEG and WOFF2 are compressed already, so gzip is kept for the others.
 */
const packed = /^(text\/|application\/(json|wasm)|image\/svg|font\/(ttf|otf))/;

async function isFile(path: string): Promise<boolean> {
  return (await stat(path).catch(() => undefined))?.isFile() ?? false;
}

/** Serves the built app: its files, and the start page for every other address of it. */
export async function serveWebApp(
  webRoot: string,
  path: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const wanted = normalize(join(webRoot, path));
  // The separator at the end matters: without it, a neighbour folder "web-old" would count as
  // inside "web".
  const isInside = wanted.startsWith(normalize(webRoot + sep));
  const isAsset = isInside && (await isFile(wanted));
  // "/orders/12" gets the start page, but a missing "/app.js" gets 404, or the browser would read
  // HTML as a script.
  if (!isAsset && extname(path) !== '') {
    response.writeHead(404).end();
    return;
  }
  const file = isAsset ? wanted : join(webRoot, 'index.html');
  const type = types[extname(file)] ?? 'application/octet-stream';
  // File names with a content hash never change their content.
  const isHashed = /[.-][0-9a-f]{20,}\./.test(file);
  const gzip = packed.test(type) && /\bgzip\b/.test(String(request.headers['accept-encoding']));
  response.writeHead(200, {
    'Content-Type': type,
    'Cache-Control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    Vary: 'Accept-Encoding',
    ...(gzip && { 'Content-Encoding': 'gzip' }),
  });
  // HEAD gets the same headers as GET, without opening the file.
  if (request.method === 'HEAD') {
    response.end();
    return;
  }
  const source = createReadStream(file);
  await (gzip ? pipeline(source, createGzip({ level: 5 }), response) : pipeline(source, response));
}
