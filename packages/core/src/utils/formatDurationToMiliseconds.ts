/** In spite of the name the result is in seconds: that is what its callers keep. */
export const formatDurationToMiliseconds = (hours: number): number => hours * 3_600;
