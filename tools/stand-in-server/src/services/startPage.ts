/*
 * Builds the HTML page that is shown at the start and in web views. With a user it lists up to 20
 * planned outgoing stock moves, without one it holds just the login form. The page is put together
 * as plain text, so values from records pass through escaped on their way in, while headings and
 * states are looked up in the translations by their English wording.
 */
import type { Database, StoredRecord } from '../database/Database.ts';
import type { Translations } from '../database/recordReply.ts';
import { FileReply } from '../http/routes.ts';
import { models } from '../modules/stock/models.ts';

// Apps tell a lost session by this form.
const loginForm = '<form id="login-form" method="post" action="/callback"></form>';

const style = `
body{margin:0;background:#f8f9fb;color:#333;font:16px sans-serif}
header{display:flex;justify-content:space-between;gap:16px;padding:14px 16px;background:#5a5a7c;color:#fff}
h1{margin:16px;font-size:20px}
li{display:flex;justify-content:space-between;align-items:center;gap:12px;margin:8px 12px;padding:12px;
 border-left:6px solid #c354f2;border-radius:8px;background:#fff;box-shadow:0 1px 3px #0002}
ul{margin:0;padding:0 0 16px;list-style:none}
p{margin:4px 0 0}
mark{flex:none;padding:3px 8px;border-radius:7px;background:#92e3bf}
mark.part{background:#f4a868}mark.none{background:#e18d8a}`;

const availability = [
  { title: 'Available', look: '' },
  { title: 'Partially available', look: 'part' },
  { title: 'Unavailable', look: 'none' },
];
/**
 * The same number in two different fields: planned is a statusSelect, outgoing a typeSelect.
 */
const [planned, outgoing] = [2, 2];

/**
 * Turns the three characters into numeric references, & into the one for 38. Quotes stay as they
 * are, so the result fits between tags but not inside an attribute.
 */
const escaped = (text: unknown) =>
  String(text).replace(/[&<>]/g, (character) => `&#${character.charCodeAt(0)};`);

function deliveryList(database: Database, texts: Translations): string {
  const rows = database
    .all(models.StockMove)
    .filter(({ statusSelect, typeSelect }) => statusSelect === planned && typeSelect === outgoing)
    .slice(0, 20)
    .map(({ stockMoveSeq, partner, estimatedDate, availableStatusSelect }) => {
      const name = database.find(models.Partner, partner)?.simpleFullName ?? '';
      // The stored status counts from 1, the list from 0: 2 gives "Partially available". Null or 0
      // leads to index -1, where nothing stands, and the row gets no mark.
      const state = availability[availableStatusSelect - 1];
      const mark = state
        ? `<mark class="${state.look}">${texts[state.title] ?? state.title}</mark>`
        : '';
      // The list item and the paragraphs have no end tags; HTML closes them at the next one or at
      // the end of their parent.
      return `<li><div><b>${escaped(stockMoveSeq)}</b><p>${escaped(name)}<p>${escaped(estimatedDate)}</div>${mark}`;
    });
  return `<ul>${rows.join('')}</ul>`;
}

/** The suite's own page, which is also what web views show. */
export function startPage(
  database: Database,
  user?: StoredRecord,
  texts: Translations = {},
): FileReply {
  const title = 'Deliveries to prepare';
  const content = user
    ? `<h1>${texts[title] ?? title}</h1>${deliveryList(database, texts)}`
    : loginForm;
  const page = `<!doctype html><html><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>Velocité Atelier</title><style>${style}</style>
<body><header><b>Velocité Atelier</b><span>${escaped(user?.name ?? '')}</span></header>${content}</body></html>`;
  return new FileReply('text/html; charset=utf-8', Buffer.from(page));
}
