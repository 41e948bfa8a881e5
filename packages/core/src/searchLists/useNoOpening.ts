const NO_OPENING = { openRecord: () => {} };

/** The `useOpening` of a list whose cards open no screen. */
export const useNoOpening = () => NO_OPENING;
