import { getAttrsValue, getFormValues, mapFormToStudioFields } from './customFieldValues';

const field = (name: string, modelField: string | null, type = 'string') => ({
  name,
  modelField,
  type,
});
const record = {
  id: 1,
  name: 'DEL1',
  zAttrs: '{"size":"L","web":1}',
  attrs: '{"size":"S","colour":"red","web":2}',
  brokenAttrs: '{oops',
  listAttrs: '[1]',
  otherJson: '{"weight":3}',
};

test('custom values are read from one container or from all', () => {
  expect(getAttrsValue(null)).toEqual({});
  expect(getAttrsValue(record)).toEqual({ size: 'S', colour: 'red', web: 2 });
  expect(getAttrsValue(record, 'otherJson')).toEqual({ weight: 3 });
  expect(getAttrsValue(record, 'brokenAttrs')).toEqual({});
  expect(getAttrsValue(record, 'missing')).toEqual({});
});

test('a field shows the value of its own container', () => {
  const definitions = [field('size', 'zAttrs'), field('colour', 'zAttrs'), field('web', 'attrs')];
  expect(getFormValues(definitions, record)).toEqual({ size: 'L', web: 2 });
  expect(getFormValues([field('weight', 'otherJson')], record).weight).toBe(3);
});

test('what the form does not show survives a save', () => {
  const definitions = [
    field('size', 'attrs'),
    field('size', 'zAttrs'),
    field('colour', 'attrs'),
    field('colour', 'zAttrs', 'panel'),
    field('loose', null),
    field('web', 'brokenAttrs'),
  ];
  const texts = mapFormToStudioFields(definitions, { size: 'XL', colour: null, loose: 1 }, record);
  const values = Object.entries(texts).map(([name, text]) => [name, JSON.parse(text)]);
  expect(Object.fromEntries(values)).toEqual({
    // Of the two sizes only the one that stands in the form is written.
    attrs: { size: 'S', colour: null, web: 2 },
    zAttrs: { size: 'XL', web: 1 },
  });
});

test('without a record the texts hold the values of the form', () => {
  const definitions = [field('b', 'attrs'), field('a', 'attrs'), field('c', 'attrs')];
  expect(mapFormToStudioFields(definitions, { a: 1, b: 0, other: 2 })).toEqual({
    attrs: '{"b":0,"a":1}',
  });
  expect(mapFormToStudioFields(null, {})).toEqual({});
});
