/** The rows with the given one at their head, in the place of its older copy. */
export const putFirst = <Row extends { id?: unknown }>(rows: Row[] | null, row: Row): Row[] => [
  row,
  ...(rows ?? []).filter(({ id }) => id !== row.id),
];
