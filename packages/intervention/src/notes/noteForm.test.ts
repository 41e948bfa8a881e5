import type { FormRuleContext } from '@yav/core';
import { noteForm } from './noteForm';

const { description, metaFile } = noteForm.fields;

test.each([
  ['no type yet', null, [], []],
  ['a type for files', { attachedFile: true }, ['file'], ['file']],
  ['a type for texts', { attachedFile: false }, ['text'], ['text']],
  ['a type that does not say', {}, ['text', 'file'], []],
])('%s', (_, type, shown, required) => {
  const context = { objectState: { type } } as FormRuleContext;
  const fields = Object.entries({ text: description, file: metaFile });
  const namesOf = (isWanted: (field: typeof description) => boolean | undefined) =>
    fields.filter(([, field]) => isWanted(field)).map(([name]) => name);
  expect(namesOf((field) => !field.hideIf?.(context))).toEqual(shown);
  expect(namesOf((field) => field.requiredIf?.(context))).toEqual(required);
});
