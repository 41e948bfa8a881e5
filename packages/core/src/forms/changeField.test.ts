import { changeField } from './changeField';
import type { FormConfig } from './FormConfig';

const config: FormConfig = {
  fields: {
    task: { type: 'object' },
    activity: { type: 'object', dependsOn: { task: ({ newValue: task }) => task?.activity } },
  },
};

test.each([
  ['taken back before it has found a task', {}, null, { activity: 'Design' }],
  ['emptied', { task: { id: 1 } }, null, { task: null, activity: null }],
  ['filled', {}, { activity: 'Sale' }, { task: { activity: 'Sale' }, activity: 'Sale' }],
])('a text in a field that others depend on is %s', (_, filled, newValue, expected) => {
  const record = { ...filled, activity: 'Design' };
  const change = { config, record, fieldKey: 'task', newValue };
  expect(changeField({ ...change, getState: jest.fn(), dispatch: jest.fn() })).toEqual(expected);
});
