/** Whether a value isn't worth showing as a text: no text at all, or nothing but white space. */
export function checkNullString(value: unknown): boolean {
  return typeof value !== 'string' || value.trim() === '';
}
