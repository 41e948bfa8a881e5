import { getWrittenFields } from './recordWrites';

test('what a record refers to is written by its id, and what is new with it as a whole', () => {
  const partner = { id: 5, $version: 2, fullName: 'Loire Bikes' };
  expect(
    getWrittenFields({
      id: 7,
      version: 3,
      subject: null,
      partner,
      tagSet: [{ id: 1, name: 'Urgent' }, { id: 2 }],
      lineList: [{ qty: 2, product: partner }],
    }),
  ).toEqual({
    id: 7,
    version: 3,
    subject: null,
    partner: { id: 5 },
    tagSet: [{ id: 1 }, { id: 2 }],
    lineList: [{ qty: 2, product: { id: 5 } }],
  });
});
