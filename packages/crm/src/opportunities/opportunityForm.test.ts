import { opportunityForm } from './opportunityForm';

const dispatch = jest.fn();
const { partner, contact } = opportunityForm.fields;
const loire = { id: 1 };
const vert = { id: 2 };
const claire = { id: 8, mainPartner: loire };

const change = (field: 'partner' | 'contact', newValue: object | null, objectState: object) => {
  const [rule] = Object.values((field === 'partner' ? contact : partner).dependsOn ?? {});
  return rule({ newValue, oldValue: null, objectState, dispatch, storeState: {} as never });
};

test.each([
  ['a contact brings its company', 'contact', claire, { partner: vert }, loire],
  ['no contact leaves the company', 'contact', null, { partner: vert }, vert],
  ['another company loses the contact', 'partner', vert, { contact: claire }, null],
  ['its own company keeps the contact', 'partner', { id: 1 }, { contact: claire }, claire],
] as const)('%s', (_, field, newValue, record, expected) => {
  expect(change(field, newValue, record)).toBe(expected);
});
