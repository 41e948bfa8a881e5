/** Colours of code by the kind of word; `plain` for all others. */
export type CodeTheme = { background: string; plain: string; kinds: Record<string, string> };

/**
 * Spreads six colours over the kinds of word, so that related ones look alike: in DARK, a regexp
 * gets the string colour #D69D85 and a tag the keyword colour #569CD6. A kind without an entry
 * here falls back to the theme's plain colour when it is drawn.
 */
const kindsOf = (colors: {
  keyword: string;
  string: string;
  number: string;
  comment: string;
  name: string;
  type: string;
}): Record<string, string> => ({
  keyword: colors.keyword,
  literal: colors.keyword,
  tag: colors.keyword,
  string: colors.string,
  regexp: colors.string,
  number: colors.number,
  comment: colors.comment,
  quote: colors.comment,
  title: colors.name,
  name: colors.name,
  section: colors.name,
  attr: colors.name,
  attribute: colors.name,
  type: colors.type,
  built_in: colors.type,
  variable: colors.type,
  meta: colors.comment,
});

const DARK: CodeTheme = {
  background: '#1E1E1E',
  plain: '#DCDCDC',
  kinds: kindsOf({
    keyword: '#569CD6',
    string: '#D69D85',
    number: '#B8D7A3',
    comment: '#6FB35F',
    name: '#DCDCAA',
    type: '#4EC9B0',
  }),
};

/**
 * What CodeHighlighter uses when it is given no theme.
 */
const LIGHT: CodeTheme = {
  background: '#FFFFFF',
  plain: '#000000',
  kinds: kindsOf({
    keyword: '#000080',
    string: '#067D17',
    number: '#1750EB',
    comment: '#6E6E6E',
    name: '#871094',
    type: '#00627A',
  }),
};

/**
 * Shares background and plain colour with LIGHT; only the coloured words differ.
 */
const SECONDARY_LIGHT: CodeTheme = {
  background: '#FFFFFF',
  plain: '#000000',
  kinds: kindsOf({
    keyword: '#AA0D91',
    string: '#C41A16',
    number: '#1C00CF',
    comment: '#007400',
    name: '#5C2699',
    type: '#3F6E74',
  }),
};

export const CodeHighlighterTheme = { DARK, LIGHT, SECONDARY_LIGHT };
