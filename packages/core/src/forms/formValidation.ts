import type { Schema } from 'yup';
import { type TextKey, uncheckedText } from '../translations/TextTable';
import type { FormConfig, FormField } from './FormConfig';
import { getFields } from './formLayout';
import type { RecordData } from './formRecordApi';
import { VALIDATION_MESSAGES } from './validationMessages';

type Library = typeof import('yup');
type Rule = (...options: unknown[]) => Schema;

export type FormValidationError = {
  /** Path of the field. */
  attr: string;
  /** A key, or a text of the validation library. */
  message: TextKey;
  values: Record<string, unknown> | null;
  translatable: boolean;
};

const DAY = '\\d{4}-\\d{2}-\\d{2}';
const FORMATS: Record<string, { pattern: RegExp; message: TextKey }> = {
  // Most people write, and many records hold, "www.loire.example".
  url: {
    pattern: /^(?:(?:https?|ftp):\/\/\S+|[^\s./:@]+(?:\.[^\s./:@]+)+(?::\d+)?(?:[/?#]\S*)?)$/i,
    message: 'Base_FormValidation_String_Url',
  },
  phone: {
    pattern: /^\+*\(?\d{1,4}\)?[\d\s\-./]*$/,
    message: 'Base_FormValidation_PhoneNumber',
  },
  date: { pattern: new RegExp(`^${DAY}$`), message: 'Base_FormValidation_Date' },
  datetime: {
    pattern: new RegExp(`^${DAY}T\\d{2}:\\d{2}(:\\d{2}(\\.\\d{3})?)?Z$`),
    message: 'Base_FormValidation_DateTime',
  },
};

let loadedLibrary: Promise<Library> | undefined;

/** The library is large and most screens check nothing: it is read when a form first opens. */
function loadLibrary(): Promise<Library> {
  loadedLibrary ??= import('yup').then(
    (library) => {
      library.setLocale(VALIDATION_MESSAGES);
      return library;
    },
    (failure) => {
      loadedLibrary = undefined;
      throw failure;
    },
  );
  return loadedLibrary;
}

/** Makes the validation library tell its failures by the app's translation keys. */
export async function mapErrorWithTranslationKey(): Promise<void> {
  await loadLibrary();
}

function createRecordSchema({ object, number }: Library, isRequired: boolean) {
  const id = number().integer().positive();
  return object({
    id: isRequired ? id.required() : id.nullable(),
    version: number().integer().min(0).nullable(),
  }).default(undefined) as unknown as Schema;
}

function createBaseSchema(library: Library, { type, required }: FormField): Schema {
  switch (type) {
    case 'string':
    case 'email':
    case 'url':
    case 'phone':
    case 'date':
    case 'datetime':
    case 'time':
      return library.string();
    case 'number':
      return library.number();
    case 'boolean':
      return library.boolean();
    case 'array':
      return library.array().of(library.object());
    case 'object':
      return createRecordSchema(library, Boolean(required));
    default:
      throw new Error(`Type ${type} is not managed for schema creation`);
  }
}

const applyRule = (schema: Schema, name: string, ...options: unknown[]): Schema =>
  (schema as unknown as Record<string, Rule>)[name](...options);

function addFormat(schema: Schema, { type, validationOptions }: FormField): Schema {
  if (validationOptions) {
    return Object.entries(validationOptions).reduce(
      (ruled, [name, rule]) =>
        applyRule(
          ruled,
          name,
          ...[rule?.value, rule?.customErrorKey].filter((option) => option != null),
        ),
      schema,
    );
  }
  if (type === 'email') return applyRule(schema, type);
  const format = FORMATS[type];
  return format
    ? applyRule(schema, 'matches', format.pattern, {
        message: format.message,
        // Records of the server hold "" for a number that nobody gave.
        excludeEmptyString: true,
      })
    : schema;
}

function createFieldSchema(library: Library, field: FormField): Schema {
  const schema = addFormat(createBaseSchema(library, field), field);
  return field.required ? schema.required() : schema.nullable();
}

/** Rejects with the first failure of the value. */
export async function validateFieldSchema(field: FormField, value: unknown): Promise<unknown> {
  return createFieldSchema(await loadLibrary(), field).validate(value);
}

/** Rejects with every failure of the record; `getValidationErrors` lists them. */
export async function validateSchema(
  config: FormConfig | null,
  object: RecordData | null,
): Promise<unknown> {
  const library = await loadLibrary();
  const checkedFields = getFields(config).filter(
    ({ readonly, widget }) => !readonly && widget !== 'label',
  );
  const schemas = checkedFields.map((field) => [field.key, createFieldSchema(library, field)]);
  return library.object(Object.fromEntries(schemas)).validate(object, { abortEarly: false });
}

/** A message is a translation key, or one with the values that its text takes. */
export function readValidationMessage(
  message: unknown,
): Pick<FormValidationError, 'message' | 'values'> {
  const { key, values } = (message ?? {}) as { key?: string; values?: Record<string, unknown> };
  return key == null
    ? { message: uncheckedText(String(message)), values: null }
    : { message: uncheckedText(key), values: values ?? null };
}

type Failure = { path?: string; message: unknown };

export function getValidationErrors(error: unknown): FormValidationError[] | undefined {
  const failures = (error as { inner?: Failure[] } | null)?.inner;
  return failures?.map(({ path = '', message: told }) => {
    const { message, values } = readValidationMessage(told);
    // A sentence that names its field comes from the library; a key may hold the same letters.
    const isSentence = message.includes(' ') && message.includes(path);
    return { attr: path, message, values, translatable: !isSentence };
  });
}
