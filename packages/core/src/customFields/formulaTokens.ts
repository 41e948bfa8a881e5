/**
 * Cuts a formula into tokens from left to right, skipping the space between them. At each position
 * the first pattern that matches gives the token, and reading goes on at its end. Start and end
 * count in the formula as written, so the range of a text includes the quotes that its value
 * lacks.
 */
export type FormulaToken = {
  kind: 'number' | 'text' | 'name' | 'symbol';
  /** As written; of a text, what it holds. */
  value: string;
  start: number;
  end: number;
};

const SPACE = /\s*/y;
const PATTERNS: [FormulaToken['kind'], RegExp][] = [
  ['number', /\d+(?:\.\d+)?/y],
  ['text', /"(?:[^"\\]|\\[\s\S])*"|'(?:[^'\\]|\\[\s\S])*'/y],
  ['name', /[\p{L}_$][\p{L}\d_$]*/uy],
  ['symbol', /\?\.|&&|\|\||[=!]==?|[<>]=?|[!*/%+\-()[\]{},:.]/y],
];

function matchAt(pattern: RegExp, text: string, position: number): string | undefined {
  // The sticky patterns are shared and match only at lastIndex, so it must be set before each
  // match.
  pattern.lastIndex = position;
  return pattern.exec(text)?.[0];
}

/** The formula's words in order; throws where there is none. */
export function readFormulaTokens(formula: string): FormulaToken[] {
  const tokens: FormulaToken[] = [];
  let position = matchAt(SPACE, formula, 0)!.length;
  while (position < formula.length) {
    const token = readToken(formula, position);
    tokens.push(token);
    position = token.end + matchAt(SPACE, formula, token.end)!.length;
  }
  return tokens;
}

function readToken(formula: string, start: number): FormulaToken {
  for (const [kind, pattern] of PATTERNS) {
    const written = matchAt(pattern, formula, start);
    if (written !== undefined) {
      // A backslash just gives way to the character after it: \n in a text becomes the letter n.
      const value = kind === 'text' ? written.slice(1, -1).replace(/\\([\s\S])/g, '$1') : written;
      return { kind, value, start, end: start + written.length };
    }
  }
  throw new SyntaxError(`Unexpected character at ${start}`);
}
