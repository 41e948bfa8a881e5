/** What the search of every kind of stock move takes beside its own filters. */
export type MoveSearch = {
  /** The chosen status chips. */
  statusList?: { key: unknown }[] | null;
};
