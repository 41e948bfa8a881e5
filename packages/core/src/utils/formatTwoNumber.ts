/**
 * Pads to two digits but never cuts: 5 gives "05", 2025 stays "2025".
 */
export const formatTwoNumber = (value?: number | null): string =>
  String(value ?? 0).padStart(2, '0');
