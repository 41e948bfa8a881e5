/**
 * Puts the first character in upper case and leaves the rest; anything but a string gives ''.
 */
export function capitalizeFirstLetter(value: unknown): string {
  return typeof value === 'string' ? value.charAt(0).toUpperCase() + value.slice(1) : '';
}
