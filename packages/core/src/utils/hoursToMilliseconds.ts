/**
 * Fractions of an hour count too: 1.5 gives 5,400,000.
 */
export const hoursToMilliseconds = (hours: number): number => hours * 3_600_000;
