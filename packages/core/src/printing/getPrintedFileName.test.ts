import { getPrintedFileName } from './getPrintedFileName';

test.each([
  ['behind the first "="', 'ws/files/print?name=Note.pdf', 'Note.pdf'],
  ['up to the next "="', 'ws/print?name=Note.pdf=x', 'Note.pdf'],
  ['of a path without "="', 'ws/files/Note.pdf', 'Note.pdf'],
  ['never out of its folder', 'ws/print?name=../../Note.pdf', 'Note.pdf'],
  ['that is no name', 'ws/files/Note.pdf?name=..', 'Note.pdf'],
  ['nowhere', 'ws/..?name=', undefined],
])('the name of a printed file stands %s', (_, path, name) => {
  expect(getPrintedFileName(path)).toBe(name);
});
