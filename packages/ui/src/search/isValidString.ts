/** A text to search for; spaces count as one. */
export const isValidString = (value: unknown): value is string =>
  typeof value === 'string' && value !== '';
