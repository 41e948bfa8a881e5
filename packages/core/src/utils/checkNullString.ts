/** True for everything that isn't a text holding more than white space. */
export const checkNullString = (value: unknown): boolean =>
  typeof value !== 'string' || value.trim() === '';
