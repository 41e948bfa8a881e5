import { checkNullString } from '@yav/core';

/** A line of a card, left out when it is blank. */
export const toCardText = (displayText?: string | null, iconName?: string) => ({
  displayText,
  iconName,
  numberOfLines: 3,
  hideIf: checkNullString(displayText),
});
