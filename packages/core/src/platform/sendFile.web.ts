import type { FileReply, FileRequest } from './sendFile';

// The browser itself adds the session's cookie and the length of the content.
const OWN_HEADERS = ['Cookie', 'Content-Length'];

export async function sendFile({ url, headers, base64 }: FileRequest): Promise<FileReply> {
  const response = await fetch(url, {
    method: 'POST',
    headers: Object.entries(headers).filter(([name]) => !OWN_HEADERS.includes(name)),
    body: Uint8Array.from(atob(base64), (character) => character.charCodeAt(0)),
    credentials: 'include',
  });
  return { status: response.status, body: await response.text() };
}
