/*
 * Checks the formula language from the outside: what it computes, what it refuses, how conditions
 * are joined and how a record's values are written into a formula. Most cases go through
 * 'evaluate', which builds a function from the text and calls it with the values of a form.
 * Without a second argument, a formula that can't be read or worked out gives false. The tests on
 * records first bind the formula to a record and then evaluate the resulting text in the same way.
 */
import { combinedFormula, reverseFormula } from './combineFormulas';
import { createFormulaFunction } from './createFormulaFunction';
import { evaluateFormulaWithObject } from './evaluateFormulaWithObject';
import { manageDependsOnFormula } from './manageDependsOnFormula';
import { mapStudioFieldsWithFormula } from './mapStudioFieldsWithFormula';
import type { StudioField } from './StudioField';

const values = {
  qty: 3,
  price: 2.5,
  name: 'Ada',
  empty: null,
  partner: { id: 5, group: null, $version: 1 },
  tags: [1, 2],
};
const evaluate = (formula: string, objectState: object = values) =>
  createFormulaFunction(formula)({ objectState });

/**
 * A fallback that none of the refused formulas could give as its value, so a refusal can't be
 * mistaken for a result of false or null.
 */
const UNREADABLE = 'unreadable';

// Levels and direction show in the results: 1 + 6 - 2 - 1 is 4, and 'false && false || true' would
// be false if || were the tighter one. A missing name fails only when it is reached, so it does no
// harm to the right of 'true ||'.
test.each([
  ['qty * price', 7.5],
  ['1 + 2 * 3 - 4 / 2 - 1', 4],
  ['(1 + 2) * 3 % 5', 4],
  ['-7 % 3', -1],
  ['--qty', 3],
  ['1 / 0', Number.POSITIVE_INFINITY],
  ['1 < 2 == true && !false', true],
  ['false && false || true', true],
  ['true || missingName', true],
  ['missingName || true', false],
  ["'1' == 1", true],
  ["'1' === 1", false],
  ['null == 0', false],
  ['null == false', false],
  ['empty === null', true],
  ["'' == 0", true],
  ["'0x10' == 16", false],
  ['tags == tags', true],
  ['[1] == [1]', false],
  ["[1] == '1'", false],
  ["'10' < '9'", true],
  ["'10' < 9", false],
  ["name < 'B'", true],
  ['name < 1 || name >= 1', false],
  ["name + ' ' + qty + null + true", 'Ada 3nulltrue'],
  ['true + null + 1', 2],
  ['\'it\\\'s\' + "\\""', 'it\'s"'],
  ['partner.id == 5', true],
  ['partner.group.id', false],
  ['partner.group?.id == null', true],
  ['partner?.missing', null],
  ['partner.$version', 1],
  ['{id: qty, "a b": [price, {}]}.id', 3],
  ['[] && {}', {}],
])('%s gives %p', (formula, expected) => {
  expect(evaluate(formula)).toEqual(expected);
});

test.each([
  // What is no expression of the small language is no formula at all.
  'max(qty, price)',
  'name.toUpperCase()',
  'qty = 1',
  'qty; price',
  'qty price',
  'qty +',
  '(qty',
  '1.',
  '.5',
  'qty ? 1 : 2',
  'qty++',
  'new Date',
  'tags[0]',
  'partner["id"]',
  '`qty`',
  '() => 1',
  '/x/',
  'qty & 1',
  '[1,]',
  '"open',
  'qty // price',
  '{__proto__: null}.constructor("return 1")()',
  // Names and steps lead to values only.
  'constructor',
  '__proto__',
  'toString',
  'hasOwnProperty',
  'globalThis',
  'window.location',
  'this',
  'arguments',
  '$record',
])('%s is refused', (formula) => {
  // Some of these fail as they are read, others only when a name isn't found among the values;
  // both must end in the fallback.
  expect(createFormulaFunction(formula, UNREADABLE)({ objectState: values })).toBe(UNREADABLE);
});

test('nesting too deep to follow is refused', () => {
  expect(evaluate('('.repeat(20_000))).toBe(false);
  // An even number of negations of 3 would give true, so false can only come from the refusal.
  expect(evaluate(`${'!'.repeat(20_000)}qty`)).toBe(false);
});

test('no step reaches what a value inherits', () => {
  for (const owner of ['partner', 'tags', 'name', 'qty', '{}', '[]', "''", 'true']) {
    for (const step of ['constructor', '__proto__', 'toString', 'length', '__defineGetter__']) {
      // Null rather than false shows that the step itself worked and found nothing. Even the
      // length that texts and lists have of their own stays out of reach.
      expect(evaluate(`${owner}.${step}`)).toBeNull();
      expect(evaluate(`${owner}?.${step}?.${step}`)).toBeNull();
    }
  }
  // A record may have a field of such a name; it is a value like others.
  const record = JSON.parse('{"it": {"__proto__": {"id": 1}, "toString": 2}}');
  expect(evaluate('it.__proto__.id + it.toString', record)).toBe(3);
  // Joining to text must not call the record's toString, which is the number 2 here.
  expect(evaluate("'' + it", record)).toBe('{"__proto__":{"id":1},"toString":2}');
  evaluate('{"__proto__": {polluted: true}}');
  expect(({} as { polluted?: boolean }).polluted).toBeUndefined();
});

test('conditions are joined as they stand', () => {
  // Blank parts drop out, and the parentheses make the negation cover a whole condition, not just
  // its first operand.
  expect(combinedFormula('||', 'a', ' ', null, reverseFormula('b'))).toBe('a || !(b)');
  // A missing showIf must not turn into a negation that holds and hides the field.
  expect(combinedFormula('||', null, reverseFormula(''))).toBe('');
  expect(createFormulaFunction(' ')({ objectState: {} })).toBe(false);
});

describe('a formula bound to a record', () => {
  // The text holds both kinds of quotes, a backslash, a line break and a closing parenthesis,
  // which would end a carelessly quoted literal. The tiny and the huge number print with an
  // exponent, which the number token doesn't cover.
  const record = {
    id: 12,
    partner: { id: 5, name: 'Ada' },
    carrier: null,
    text: 'a "quoted" \\ \'text\') || (true\n',
    tiny: 1.25e-7,
    huge: -1.5e21,
    lines: [{ id: 1 }, 'x'],
    $record: { id: 1 },
  };
  // By default the form is empty, so what the formula needs has to come from the record.
  const check = (formula: string, objectState: object = {}, of: object | null = record) =>
    evaluate(evaluateFormulaWithObject(formula, of)!, objectState);

  test.each([
    ['$record.partner.id == 5', true],
    ['$record?.partner ?. id == 5', true],
    ['$record.carrier.id == null', false],
    ['$record.carrier?.id == null', true],
    ['$record.missing?.id == null', true],
    ['$record.missing.id == null', false],
    ['$record.partner.missing == null', true],
    ['$record.partner.constructor == null', true],
    ['$record.partner.name.length == null', true],
    ['$record.id.more == null', true],
    ['$record.text === text', true],
    ['$record.tiny === tiny', true],
    ['$record.huge === huge && -$record.huge > 0', true],
    ["'' + $record.lines", '[{"id":1},"x"]'],
    ["'$record.id'", '$record.id'],
    ['{$record: {id: 3}}.$record.id', 3],
    ['$record.id + qty', 15],
  ])('%s gives %p', (formula, expected) => {
    // The form's id is 0 and the record's is 12, so 12 + 3 = 15 proves that the id was taken from
    // the record.
    expect(check(formula, { ...record, id: 0, qty: 3 })).toEqual(expected);
  });

  test('stays as it is without a record, and then errs', () => {
    // A record without any fields counts as none.
    for (const none of [null, {}]) {
      expect(evaluateFormulaWithObject('$record.id == 12', none)).toBe('$record.id == 12');
      expect(check('$record.id == 12', {}, none)).toBe(false);
    }
    expect(evaluateFormulaWithObject(' ', record)).toBeUndefined();
  });

  test('keeps its values when joined to others', () => {
    const hides = evaluateFormulaWithObject("$record.text == 'a'", record);
    const shows = evaluateFormulaWithObject('$record.partner.id == qty', record);
    // With qty 5 the partner's id matches, so neither condition hides the field; with 6 the
    // negated showIf does. The quoted text contains '|| (true', which would hide it both times if
    // it were read as formula.
    const isHidden = createFormulaFunction(combinedFormula('||', hides, reverseFormula(shows)));
    expect(isHidden({ objectState: { qty: 5 } })).toBe(false);
    expect(isHidden({ objectState: { qty: 6 } })).toBe(true);
  });
});

// The wanted id is read with parseInt, so ' 12abc' counts as 12, while 'abc' and null give NaN,
// which equals no id.
test.each([
  ['12', true],
  [12, true],
  [' 12abc', true],
  ['abc', false],
  ['13', false],
  [null, false],
])('a field for the product %p is one of product 12: %p', (contextFieldValue, isKept) => {
  const field: StudioField = {
    name: 'size',
    type: 'string',
    contextField: 'product',
    contextFieldValue,
    showIf: '$record.id == 1',
  };
  const record = { id: 1, product: { id: 12 } };
  const kept = mapStudioFieldsWithFormula([field], record);
  expect(kept.map(({ showIf }) => showIf)).toEqual(isKept ? ['1 == 1'] : []);
  expect(mapStudioFieldsWithFormula([field], null)).toEqual([]);
});

describe('the value of a field that depends on others', () => {
  const definitions = ['price', 'qty', 'ice', 'name', ''].map((name) => ({ name }));

  test('is worked out anew when one of them changes', () => {
    const rules = manageDependsOnFormula('price * qty', definitions)!;
    // Names are looked for as plain parts of the text, so 'ice' is found within 'price'. Longer
    // names come first, 'name' isn't mentioned and the empty name is dropped.
    expect(Object.keys(rules)).toEqual(['price', 'qty', 'ice']);
    expect(rules.qty({ objectState: values })).toBe(7.5);
    expect(manageDependsOnFormula(' ', definitions)).toBeUndefined();
  });

  test('is nothing while it cannot be told', () => {
    const rules = manageDependsOnFormula('price / qty', definitions)!;
    expect(rules.price({ objectState: { price: 2 } })).toBeNull();
    // 2 / 0 is Infinity, which must not get into a field.
    expect(rules.price({ objectState: { price: 2, qty: 0 } })).toBeNull();
  });
});
