/*
 * Maps yup's rules to translation keys in place of ready sentences. A rule without a parameter
 * gives the bare key, while one with a parameter gives an object of the key and the value that
 * belongs in the text.
 */
import type { LocaleObject } from 'yup';

/**
 * Looked up by yup's type name. A type that is absent here, such as `date`, falls back to the
 * object message in `notType`.
 */
const TYPES: Record<string, string> = {
  string: 'Base_FormValidation_String',
  number: 'Base_FormValidation_Number',
  boolean: 'Base_FormValidation_Boolean',
  array: 'Base_FormValidation_Array',
};

/** A message whose text takes the rule's parameter. */
const withValue = (key: string, name: string) => (params: Record<string, any>) => ({
  key,
  values: { [name]: params[name] instanceof RegExp ? String(params[name]) : params[name] },
});

/**
 * The second argument of `withValue` must be the name under which yup passes the parameter:
 * `lessThan` passes `less`. A string rule `min(3)` gives the key ending in `String_Min` with
 * `values: { min: 3 }`; a wrong name would leave that value undefined.
 */
export const VALIDATION_MESSAGES: LocaleObject = {
  mixed: {
    notType: ({ type }) => TYPES[type] ?? 'Base_FormValidation_Object',
    required: 'Base_FormValidation_Required',
  },
  string: {
    length: withValue('Base_FormValidation_String_Length', 'length'),
    min: withValue('Base_FormValidation_String_Min', 'min'),
    max: withValue('Base_FormValidation_String_Max', 'max'),
    matches: withValue('Base_FormValidation_String_Match', 'regex'),
    email: 'Base_FormValidation_String_Email',
    url: 'Base_FormValidation_String_Url',
    uuid: 'Base_FormValidation_String_UUID',
    trim: 'Base_FormValidation_String_Trim',
    lowercase: 'Base_FormValidation_String_Lowercase',
    uppercase: 'Base_FormValidation_String_Uppercase',
  },
  number: {
    min: withValue('Base_FormValidation_Number_Min', 'min'),
    max: withValue('Base_FormValidation_Number_Max', 'max'),
    lessThan: withValue('Base_FormValidation_Number_LessThan', 'less'),
    moreThan: withValue('Base_FormValidation_Number_MoreThan', 'more'),
    positive: 'Base_FormValidation_Number_Positive',
    negative: 'Base_FormValidation_Number_Negative',
    integer: 'Base_FormValidation_Number_Integer',
  },
  date: {
    min: withValue('Base_FormValidation_Date_Min', 'min'),
    max: withValue('Base_FormValidation_Date_Max', 'max'),
  },
  boolean: { isValue: withValue('Base_FormValidation_Boolean_IsValue', 'value') },
  object: { noUnknown: withValue('Base_FormValidation_Object_Unknown', 'unknown') },
  array: {
    min: withValue('Base_FormValidation_Array_Min', 'min'),
    max: withValue('Base_FormValidation_Array_Max', 'max'),
    length: withValue('Base_FormValidation_Array_Length', 'length'),
  },
};
