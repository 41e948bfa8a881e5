/**
 * Cuts longer texts to `length` characters, the three dots included.
 */
export function sliceString(text: string, length: number): string {
  return text.length > length ? `${text.slice(0, length - 3)}...` : text;
}
