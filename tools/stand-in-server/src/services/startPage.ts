import { FileReply } from '../http/routes.ts';

/** The server's own page. Apps tell a lost session by the login form on it. */
export function startPage(isLogged: boolean): FileReply {
  const form = '<form id="login-form" method="post" action="/callback"></form>';
  const page = `<!doctype html><html lang="en"><meta charset="utf-8"><title>Stand-in server</title>
<body><h1>Stand-in server</h1><p>For development only.</p>${isLogged ? '' : form}</body></html>`;
  return new FileReply('text/html; charset=utf-8', Buffer.from(page));
}
