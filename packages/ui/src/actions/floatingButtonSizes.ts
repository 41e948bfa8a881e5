/**
 * Sizes for round floating buttons, with the smaller action buttons derived from the main one.
 */
export const FLOATING_BUTTON_SIZE = 60;
export const ACTION_BUTTON_SIZE_PERCENTAGE = 0.7;
export const MIN_ACTION_BUTTON_WIDTH = 200;

export function getActionButtonSizes(size: number): { actionSize: number; margin: number } {
  // With size 60 this gives 42, and the margin is floor(18 / 2) - 1 = 8.
  const actionSize = Math.floor(size * ACTION_BUTTON_SIZE_PERCENTAGE);

  return { actionSize, margin: Math.floor((size - actionSize) / 2) - 1 };
}
