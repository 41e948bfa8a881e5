import { eventForm } from './eventForm';

const moveEnd = eventForm.fields.endDateTime.dependsOn!.startDateTime;

test.each([
  ['moves along', '2026-03-02T09:00:00Z', '2026-03-02T10:30:00Z', '2026-03-05T10:30:00.000Z'],
  [
    'moves along on its day',
    '2026-03-05T08:30:00Z',
    '2026-03-05T10:30:00Z',
    '2026-03-05T11:00:00.000Z',
  ],
  [
    'stays where it was typed',
    '2026-03-04T09:00:00Z',
    '2026-03-05T12:00:00Z',
    '2026-03-05T12:00:00Z',
  ],
  ['stays where it is while there was no start', null, '2026-03-06', '2026-03-06'],
  ['stays none', '2026-03-02T09:00:00Z', null, null],
])('when the start of an event is moved, its end %s', (_, oldValue, endDateTime, moved) => {
  const newValue = '2026-03-05T09:00:00.000Z';
  const context = { newValue, oldValue, objectState: { endDateTime } };
  expect(moveEnd(context as Parameters<typeof moveEnd>[0])).toBe(moved);
});
