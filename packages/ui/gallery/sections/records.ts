/**
 * Builds numbered sample records: the state changes after every three and starts over after nine,
 * and records with an odd id are branches.
 */
export type GalleryRecord = { id: number; name: string; state: string; isBranch?: boolean };

export const createRecords = (count: number): GalleryRecord[] =>
  Array.from({ length: count }, (_, index) => ({
    id: index + 1,
    name: `Record number ${index + 1}`,
    state: ['Draft', 'Planned', 'Done'][Math.floor(index / 3) % 3],
    isBranch: index % 2 === 0,
  }));
