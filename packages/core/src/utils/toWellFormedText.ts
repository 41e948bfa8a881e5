/** Replaces halves of characters, which no text encoding can write. */
export const toWellFormedText = (text: string): string =>
  text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD');
