import { eventForm } from './eventForm';

const moveEnd = eventForm.fields.endDateTime.dependsOn!.startDateTime;

test.each([
  ['moves along', '2026-03-02T09:00:00Z', '2026-03-02T10:30:00Z', '2026-03-05T10:30:00.000Z'],
  [
    'moves along within its day',
    '2026-03-05T08:30:00Z',
    '2026-03-05T09:30:00Z',
    '2026-03-05T10:00:00.000Z',
  ],
  ['stays where it is while there was no start', null, '2026-03-06', '2026-03-06'],
  ['stays none', '2026-03-02T09:00:00Z', null, null],
])('when the start of an event is moved, its end %s', (_, oldValue, endDateTime, moved) => {
  const newValue = '2026-03-05T09:00:00.000Z';
  const context = { newValue, oldValue, objectState: { endDateTime } };
  expect(moveEnd(context as Parameters<typeof moveEnd>[0])).toBe(moved);
});

test.each([
  ['stays after the new start', '2026-03-05T18:00:00Z', '2026-03-05T18:00:00Z'],
  ['moves along from before it', '2026-03-02T18:00:00Z', '2026-03-05T18:00:00.000Z'],
])('an end that was chosen %s', (_, endDateTime, moved) => {
  const objectState = { endDateTime, isEndChosen: true };
  const [newValue, oldValue] = ['2026-03-05T09:00:00Z', '2026-03-02T09:00:00Z'];
  const context = { newValue, oldValue, objectState };
  expect(moveEnd(context as Parameters<typeof moveEnd>[0])).toBe(moved);
});
