import type { LanguageFn } from 'highlight.js';
import highlighter from 'highlight.js/lib/core';

/** A piece of code and the kind of word that it is, as "keyword" or "string". */
export type CodeToken = { text: string; kind?: string };

// Each grammar is read when code in its language is first shown.
const GRAMMARS: Record<string, () => Promise<{ default: LanguageFn }>> = {
  bash: () => import('highlight.js/lib/languages/bash'),
  c: () => import('highlight.js/lib/languages/c'),
  cpp: () => import('highlight.js/lib/languages/cpp'),
  csharp: () => import('highlight.js/lib/languages/csharp'),
  css: () => import('highlight.js/lib/languages/css'),
  dart: () => import('highlight.js/lib/languages/dart'),
  dockerfile: () => import('highlight.js/lib/languages/dockerfile'),
  excel: () => import('highlight.js/lib/languages/excel'),
  go: () => import('highlight.js/lib/languages/go'),
  gradle: () => import('highlight.js/lib/languages/gradle'),
  groovy: () => import('highlight.js/lib/languages/groovy'),
  HTML: () => import('highlight.js/lib/languages/xml'),
  java: () => import('highlight.js/lib/languages/java'),
  javascript: () => import('highlight.js/lib/languages/javascript'),
  json: () => import('highlight.js/lib/languages/json'),
  kotlin: () => import('highlight.js/lib/languages/kotlin'),
  markdown: () => import('highlight.js/lib/languages/markdown'),
  nginx: () => import('highlight.js/lib/languages/nginx'),
  objectivec: () => import('highlight.js/lib/languages/objectivec'),
  pgsql: () => import('highlight.js/lib/languages/pgsql'),
  phpTemplate: () => import('highlight.js/lib/languages/php-template'),
  php: () => import('highlight.js/lib/languages/php'),
  python: () => import('highlight.js/lib/languages/python'),
  ruby: () => import('highlight.js/lib/languages/ruby'),
  shell: () => import('highlight.js/lib/languages/shell'),
  sql: () => import('highlight.js/lib/languages/sql'),
  typescript: () => import('highlight.js/lib/languages/typescript'),
  vim: () => import('highlight.js/lib/languages/vim'),
  xml: () => import('highlight.js/lib/languages/xml'),
  yaml: () => import('highlight.js/lib/languages/yaml'),
};

/** Languages whose code holds that of others. */
const INNER_LANGUAGES: Record<string, string[]> = { phpTemplate: ['xml', 'php'] };

const ESCAPED: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#x27;': "'",
};

/** The library marks the words of the escaped code with nested `<span class="hljs-keyword">`. */
function readMarks(html: string): CodeToken[] {
  const kinds: (string | undefined)[] = [];
  const tokens: CodeToken[] = [];
  for (const [part, opened, text] of html.matchAll(/<span class="([^"]*)">|<\/span>|([^<]+)/g)) {
    if (opened != null) kinds.push(opened.split(' ')[0].replace('hljs-', ''));
    else if (text == null) kinds.pop();
    else
      tokens.push({ text: part.replace(/&[^;]+;/g, (sign) => ESCAPED[sign]), kind: kinds.at(-1) });
  }
  return tokens;
}

/** Splits code into coloured pieces; code in an unknown language stays in one. */
export async function highlightCode(code: string, language: string): Promise<CodeToken[]> {
  if (!GRAMMARS[language]) return [{ text: code }];

  for (const name of [language, ...(INNER_LANGUAGES[language] ?? [])]) {
    if (highlighter.getLanguage(name)) continue;
    // The library looks for a name in lower case.
    highlighter.registerLanguage(name.toLowerCase(), (await GRAMMARS[name]()).default);
  }
  return readMarks(highlighter.highlight(code, { language }).value);
}
