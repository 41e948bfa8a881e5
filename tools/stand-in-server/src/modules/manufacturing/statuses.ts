/** Manufacturing orders and their operations go through the same ones. */
export const statuses = {
  draft: 1,
  canceled: 2,
  planned: 3,
  inProgress: 4,
  standBy: 5,
  finished: 6,
  merged: 7,
};

export const statusTitles: Array<[number, string]> = [
  [1, 'Draft'],
  [2, 'Canceled'],
  [3, 'Planned'],
  [4, 'In progress'],
  [5, 'Stand by'],
  [6, 'Finished'],
  [7, 'Merged'],
];
