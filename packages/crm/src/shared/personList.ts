import { assignedFilter } from './assignedFilter';

type Person = { simpleFullName?: string | null };

/** What the lists of leads, prospects, clients and contacts have in common. */
export const personList = {
  displayRecord: ({ simpleFullName }: Person) => simpleFullName ?? '',
  keepsFound: true,
  filters: [assignedFilter],
};
