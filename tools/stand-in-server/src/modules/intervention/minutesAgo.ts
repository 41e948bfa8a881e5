/** For what is under way: counted from the start of the server, not from a fixed hour. */
export const minutesAgo = (minutes: number): Date => new Date(Date.now() - minutes * 60_000);
