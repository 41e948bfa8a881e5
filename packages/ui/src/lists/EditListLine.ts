/** A line of an edited list: what was entered, and how much of it. */
export type EditListLine = {
  id: number | string;
  name: string;
  nameDetails?: string;
  qty: number | string;
  unitName?: string;
};
