/**
 * The record that the user has opened or chosen, in the state that its list has read last: after a
 * refusal that one may be newer, and a write with the old version would be refused for ever.
 */
export const findNewest = <T extends { id: number }, Opened extends T | null | undefined>(
  listed: readonly T[],
  opened: Opened,
): T | Opened => listed.find(({ id }) => id === opened?.id) ?? opened;
