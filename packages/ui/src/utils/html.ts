const NAMED_CHARACTERS: Record<string, string> = {
  amp: '&',
  apos: "'",
  colon: ':',
  gt: '>',
  lt: '<',
  nbsp: '\u00a0',
  newline: '\n',
  quot: '"',
  tab: '\t',
};

/** Reads the character references of HTML that matter to links and styles. */
function decodeCharacters(text: string): string {
  return text.replace(/&(?:#x([\da-f]+)|#(\d+)|(\w+));?/gi, (whole, hex, decimal, name) => {
    if (name != null) {
      return NAMED_CHARACTERS[name.toLowerCase()] ?? whole;
    }
    const code = hex == null ? Number(decimal) : Number.parseInt(hex, 16);
    return code <= 0x10ffff ? String.fromCodePoint(code) : '';
  });
}

const SAFE_SCHEMES = new Set(['http', 'https', 'mailto', 'tel', 'sms', 'geo', 'ftp', 'cid']);
const SAFE_PICTURE = /^data:image\/(png|jpe?g|gif|webp|bmp|x-icon)[;,]/i;

/** Whether a link of an HTML text leads to a place, and runs nothing. */
export function isSafeUrl(value: string, tag = 'a'): boolean {
  // Browsers skip white space and control characters inside a scheme.
  const url = decodeCharacters(value).replace(/[\s\p{C}]/gu, '');
  const beforePath = /^[^/?#]*/.exec(url)?.[0] ?? '';
  const colon = beforePath.indexOf(':');
  if (colon < 0) {
    // A character name that isn't known here could still stand for the colon.
    return !/&\w+;/.test(beforePath);
  }
  return (
    SAFE_SCHEMES.has(beforePath.slice(0, colon).toLowerCase()) ||
    (tag === 'img' && SAFE_PICTURE.test(url))
  );
}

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

// A name longer than any known one is cut: its tag is dropped either way.
const MARKUP = /<(?:!--|[!?]|(\/?)([a-z][^\s/>]{0,20}))/gi;

/**
 * For each place outside of quotes, where the tag around it ends; -1 for none. Read from the end,
 * so that a text full of tags that never close is looked at once, and not once for each of them.
 */
function findTagEnds(source: string): Int32Array {
  const ends = new Int32Array(source.length + 1).fill(-1);
  const lastQuotes: Record<string, number> = { '"': -1, "'": -1 };
  for (let place = source.length - 1; place >= 0; place--) {
    const sign = source[place]!;
    if (sign === '>') {
      ends[place] = place;
    } else if (sign in lastQuotes) {
      const closing = lastQuotes[sign]!;
      ends[place] = closing < 0 ? -1 : ends[closing + 1]!;
      lastQuotes[sign] = place;
    } else {
      ends[place] = ends[place + 1]!;
    }
  }
  return ends;
}

const escapeText = (text: string) => text.replace(/</g, '&lt;').replace(/>/g, '&gt;');

/** Just after the next `sign`; the end of the text when there is none. */
function findAfter(source: string, sign: string, start: number): number {
  const place = source.indexOf(sign, start);
  return place < 0 ? source.length : place + sign.length;
}

function findContentEnd(source: string, tag: string, start: number): number {
  const endTag = new RegExp(`</${tag}`, 'gi');
  endTag.lastIndex = start;
  return endTag.test(source) ? findAfter(source, '>', endTag.lastIndex) : source.length;
}

/** The HTML without scripts, event handlers and script links; its formatting stays. */
export function sanitizeHtml(html: string | null | undefined): string {
  const source = html ?? '';
  if (!source.includes('<')) {
    return escapeText(source);
  }
  const tagEnds = findTagEnds(source);
  const lastEnd = source.lastIndexOf('>');
  const markup = new RegExp(MARKUP);
  let cleaned = '';
  let position = 0;
  for (let match = markup.exec(source); match != null; match = markup.exec(source)) {
    const [opening, slash = '', name] = match;
    const start = markup.lastIndex;
    let end = 0;
    let tag = '';
    if (opening === '<!--') {
      end = findAfter(source, '-->', start);
    } else if (name == null) {
      end = start > lastEnd ? 0 : findAfter(source, '>', start);
    } else {
      end = tagEnds[start]! + 1;
      tag = name.toLowerCase();
    }
    if (end === 0) {
      // Never closed: a sign of the text.
      markup.lastIndex = match.index + 1;
      continue;
    }
    cleaned += escapeText(source.slice(position, match.index));
    if (slash === '' && DROPPED_WITH_CONTENT.has(tag)) {
      end = findContentEnd(source, tag, end);
    } else {
      cleaned += cleanTag(slash !== '', tag, source.slice(start, end - 1));
    }
    position = end;
    markup.lastIndex = end;
  }
  return cleaned + escapeText(source.slice(position));
}
