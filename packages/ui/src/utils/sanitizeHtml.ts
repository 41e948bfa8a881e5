import { decodeCharacters } from './decodeCharacters';
import { isSafeUrl } from './isSafeUrl';

// HTML in records is written by others. The cleaned text is built anew from known tags and
// attributes, everything else in it escaped: however odd the source, nothing outside these lists
// can come out as markup.

const TAGS = new Set(
  `a abbr address article aside audio b bdi bdo big blockquote br caption center cite code col
  colgroup dd del details dfn div dl dt em figcaption figure font footer h1 h2 h3 h4 h5 h6 header hr
  i img input ins kbd label li main mark nav ol p pre q s samp section small source span strike
  strong sub summary sup table tbody td tfoot th thead time tr tt u ul var video wbr`.split(/\s+/),
);

/** Tags whose content is no text for the reader either. */
const DROPPED_WITH_CONTENT = new Set(
  `iframe math noembed noframes noscript script style svg template title xmp`.split(' '),
);

const ATTRIBUTES = new Set(
  `align alt bgcolor border cellpadding cellspacing checked class cite color colspan controls
  datetime dir disabled face height href lang open rel reversed rowspan scope size span src start
  style target title type valign value width`.split(/\s+/),
);

const URL_ATTRIBUTES = new Set(['href', 'src', 'cite']);
const UNSAFE_STYLE =
  /\\|expression|javascript:|vbscript:|behaviou?r|-moz-binding|position:(fixed|sticky|absolute)/i;

function cleanStyle(value: string): string {
  return decodeCharacters(value)
    .replace(/\/\*[\s\S]*?(\*\/|$)/g, '')
    .split(';')
    .filter((declaration) => !UNSAFE_STYLE.test(declaration.replace(/\s/g, '')))
    .join(';')
    .replace(/&/g, '&amp;');
}

const escapeMarkup = (text: string) =>
  text.replace(/</g, '&lt;').replace(/>/g, '&gt;').replace(/"/g, '&quot;');

function cleanAttributes(source: string, tag: string): string {
  const attributes = source.matchAll(
    /([^\s=/"'<>]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+)))?/g,
  );
  let cleaned = '';
  for (const [, rawName = '', double, single, bare] of attributes) {
    const name = rawName.toLowerCase();
    const value = double ?? single ?? bare;
    if (!ATTRIBUTES.has(name) && !/^(data|aria)-[\w-]+$/.test(name)) {
      continue;
    }
    if (value == null) {
      cleaned += ` ${name}`;
    } else if (name === 'style') {
      cleaned += ` style="${escapeMarkup(cleanStyle(value))}"`;
    } else if (!URL_ATTRIBUTES.has(name) || isSafeUrl(value, tag)) {
      cleaned += ` ${name}="${escapeMarkup(value)}"`;
    }
  }
  return cleaned;
}

function cleanTag(isEnd: boolean, tag: string, attributes: string): string {
  if (!TAGS.has(tag)) {
    return '';
  }
  if (isEnd) {
    return `</${tag}>`;
  }
  // The only control that belongs to a text is the box of a check list.
  if (tag === 'input' && !/type\s*=\s*["']?checkbox/i.test(attributes)) {
    return '';
  }
  return `<${tag}${cleanAttributes(attributes, tag)}>`;
}

const MARKUP =
  /<!--[\s\S]*?(?:-->|$)|<[!?][^>]*>|<(\/?)([a-z][^\s/>]*)((?:"[^"]*"|'[^']*'|[^'">])*)>/gi;

const escapeText = (text: string) => text.replace(/</g, '&lt;').replace(/>/g, '&gt;');

/** The HTML without scripts, event handlers and script links; its formatting stays. */
export function sanitizeHtml(html: string | null | undefined): string {
  const source = html ?? '';
  const markup = new RegExp(MARKUP);
  let cleaned = '';
  let position = 0;
  for (let match = markup.exec(source); match != null; match = markup.exec(source)) {
    const [whole, slash = '', name = '', attributes = ''] = match;
    const tag = name.toLowerCase();
    cleaned += escapeText(source.slice(position, match.index));
    position = match.index + whole.length;
    if (slash === '' && DROPPED_WITH_CONTENT.has(tag)) {
      const end = new RegExp(`</${tag}[^>]*>`, 'gi');
      end.lastIndex = position;
      position = end.exec(source) == null ? source.length : end.lastIndex;
      markup.lastIndex = position;
    } else {
      cleaned += cleanTag(slash !== '', tag, attributes);
    }
  }
  return cleaned + escapeText(source.slice(position));
}
