import type { Database } from '../database/Database.ts';
import { FileReply } from '../http/routes.ts';
import { models } from '../modules/stock/models.ts';

// Apps tell a lost session by this form.
const loginForm = '<form id="login-form" method="post" action="/callback"></form>';

const escaped = (text: unknown) =>
  String(text).replace(/[&<>]/g, (character) => `&#${character.charCodeAt(0)};`);

function moveTable(database: Database): string {
  const rows = database
    .all(models.StockMove)
    .slice(0, 10)
    .map(({ stockMoveSeq, partner }) => {
      const name = database.find(models.Partner, partner)?.simpleFullName ?? '';
      return `<tr><td>${escaped(stockMoveSeq)}<td>${escaped(name)}`;
    });
  return `<h2>Stock moves</h2><table>${rows.join('')}</table>`;
}

/** The server's own page, which is also what web views show. */
export function startPage(database: Database, isLogged: boolean): FileReply {
  const page = `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>Stand-in server</title>
<style>body{background:#fff;font-family:sans-serif;margin:16px}td{padding:8px 16px 8px 0}</style>
<body><h1>Stand-in server</h1><p>For development only.</p>
${isLogged ? moveTable(database) : loginForm}</body></html>`;
  return new FileReply('text/html; charset=utf-8', Buffer.from(page));
}
