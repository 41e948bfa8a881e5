import { FieldWork, type Hindrance } from './FieldWork';

test('a save also waits for what the user begins in another field meanwhile', async () => {
  const work = new FieldWork();
  let endReceipt = () => {};
  work.add('receipt', () => new Promise((resolve) => (endReceipt = () => resolve(undefined))));
  const held = work.finish();
  const hindrance: Hindrance = { message: 'Base_FileNotSent' };
  work.add('photo', async () => hindrance);
  endReceipt();
  expect(await held).toEqual([{ field: 'photo', ...hindrance }]);
});
