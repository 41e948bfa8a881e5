import type { FormConfig, FormField } from './FormConfig';
import { findFormErrors } from './findFormErrors';
import { getValidationErrors, validateFieldSchema, validateSchema } from './formValidation';

const messageOf = (field: FormField, value: unknown) =>
  validateFieldSchema(field, value).then(
    () => null,
    ({ message }) => message?.key ?? message,
  );

const PHONE = 'Base_FormValidation_PhoneNumber';
const DATE = 'Base_FormValidation_Date';
const DATE_TIME = 'Base_FormValidation_DateTime';
const REQUIRED = 'Base_FormValidation_Required';

test.each<[Partial<FormField>, unknown, string | null]>([
  [{ type: 'phone' }, '+(33) 6-12.34/56', null],
  [{ type: 'phone' }, '', null],
  [{ type: 'phone' }, '06 12 34 a', PHONE],
  [{ type: 'phone' }, '+33 (0)6 12', PHONE],
  [{ type: 'date' }, '2024-02-29', null],
  [{ type: 'date' }, '29/02/2024', DATE],
  [{ type: 'datetime' }, '2024-02-29T10:00Z', null],
  [{ type: 'datetime' }, '2024-02-29T10:00:01.123Z', null],
  [{ type: 'datetime' }, '2024-02-29T10:00:01', DATE_TIME],
  [{ type: 'email' }, 'nobody', 'Base_FormValidation_String_Email'],
  [{ type: 'url' }, '', null],
  [{ type: 'url' }, 'https://loire.example/shop?x=1', null],
  [{ type: 'url' }, 'www.loire.example', null],
  [{ type: 'url' }, 'www.loire.example or so', 'Base_FormValidation_String_Url'],
  [{ type: 'url' }, 'javascript:alert(1.5)', 'Base_FormValidation_String_Url'],
  [{ type: 'url' }, 'nowhere', 'Base_FormValidation_String_Url'],
  [{ type: 'string' }, 12, null],
  [{ type: 'string', required: true }, '', REQUIRED],
  [{ type: 'number' }, '12.50', null],
  [{ type: 'number' }, 'many', 'Base_FormValidation_Number'],
  [{ type: 'number', required: true }, 0, null],
  [{ type: 'number', required: true }, null, REQUIRED],
  [
    { type: 'number', validationOptions: { integer: {} } },
    2.5,
    'Base_FormValidation_Number_Integer',
  ],
  [
    { type: 'number', validationOptions: { min: { value: 0 } } },
    -1,
    'Base_FormValidation_Number_Min',
  ],
  [{ type: 'number', validationOptions: { min: { value: 3, customErrorKey: 'Mine' } } }, 2, 'Mine'],
  [{ type: 'boolean', required: true }, false, null],
  [{ type: 'array' }, [{ id: 1 }], null],
  [{ type: 'array' }, 'none', 'Base_FormValidation_Array'],
  [{ type: 'object' }, { key: 'kilometric', onCreation: () => {} }, null],
  [{ type: 'object' }, { id: -1 }, 'Base_FormValidation_Number_Positive'],
  [{ type: 'object', required: true }, undefined, REQUIRED],
  [{ type: 'object', required: true }, { name: 'without id' }, REQUIRED],
  [{ type: 'object', required: true }, { id: 4, version: 0 }, null],
  [{ type: 'colour' as any }, 'red', 'Type colour is not managed for schema creation'],
])('%j takes %j: %s', async (field, value, expected) => {
  expect(await messageOf(field as FormField, value)).toBe(expected);
});

const form: FormConfig = {
  fields: {
    on: { type: 'string', required: true },
    partner: { type: 'object' },
    qty: {
      type: 'number',
      validationOptions: { max: { value: 5 } },
      hideIf: ({ objectState }) => objectState.hidesQty,
    },
    hint: { type: 'string', widget: 'label', required: true },
    origin: { type: 'string', readonly: true, required: true },
    reason: { type: 'string', requiredIf: ({ objectState }) => objectState.qty > 5 },
  },
};

test('a record is told all its failures at once', async () => {
  const failure = await validateSchema(form, { partner: { id: 1.5 }, qty: 6 }).catch(
    (error) => error,
  );
  expect(getValidationErrors(failure)).toEqual([
    { attr: 'on', message: REQUIRED, values: null, translatable: true },
    {
      attr: 'partner.id',
      message: 'Base_FormValidation_Number_Integer',
      values: null,
      translatable: true,
    },
    {
      attr: 'qty',
      message: 'Base_FormValidation_Number_Max',
      values: { max: 5 },
      translatable: true,
    },
  ]);
});

test.each([
  [{ needRequiredFields: true }, { on: 'a', qty: 6 }, ['reason']],
  [{ needRequiredFields: true }, { on: 'a', qty: 6, reason: '' }, null],
  [{ needRequiredFields: true, needValidation: true }, { qty: 6 }, ['on', 'qty', 'reason']],
  [{ needValidation: true }, { on: 'a', qty: 5 }, null],
  [{ needValidation: true }, { on: 'a', qty: 6, hidesQty: true }, null],
  [{}, {}, null],
])('an action that asks %j finds in %j: %j', async (needs, objectState, expected) => {
  const { hint: _hint, origin: _origin, ...fields } = form.fields;
  const errors = await findFormErrors(
    { key: 'save', type: 'update', ...needs },
    { ...form, fields },
    { objectState, storeState: {} as any },
  );
  expect(errors?.map(({ attr }) => attr) ?? null).toEqual(expected);
});

test('what the record held before blocks no save, except that it is missing', async () => {
  const client = { phone: '+44 (0)161 496 0273', age: -1, name: null };
  const fields = {
    phone: { type: 'phone' },
    age: { type: 'number', validationOptions: { min: { value: 0 } } },
    name: { type: 'string', required: true },
  } as const;
  const find = async (changes: object) => {
    const context = { objectState: { ...client, ...changes }, storeState: {} as any };
    const save = { key: 'save', type: 'update', needValidation: true } as const;
    return (await findFormErrors(save, { fields }, context, client))?.map(({ attr }) => attr);
  };
  expect(await find({})).toEqual(['name']);
  expect(await find({ name: 'Loire', phone: '+44 (0)161 496 0274' })).toEqual(['phone']);
});

test('a form that cannot be checked is not saved', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const errors = await findFormErrors(
    { key: 'save', type: 'update', needValidation: true },
    { fields: { qty: { type: 'number', validationOptions: { unknownRule: {} } } } },
    { objectState: {}, storeState: {} as any },
  );
  expect(errors).toEqual([]);
});
