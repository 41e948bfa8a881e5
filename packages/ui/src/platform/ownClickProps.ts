/** Keeps clicks in a pop-up from the card that it was opened from. Phones do so by themselves. */
export const ownClickProps = {};
