import type { Translate } from '../translations/TextTable';
import type { FormField } from './FormConfig';
import type { FormValidationError } from './formValidation';

type TitledField = Pick<FormField, 'titleKey'>;
type FieldError = Pick<FormValidationError, 'attr' | 'message'> &
  Partial<Pick<FormValidationError, 'values' | 'translatable'>>;

/** A field is named by its title, whatever has none by its key. */
export const getFieldName = (key: string, field: TitledField | undefined, t: Translate) =>
  field?.titleKey ? t(field.titleKey) : key;

/** What is wrong with a field, as a sentence that begins with its name. */
export const getErrorText = (
  { attr, message, values, translatable = true }: FieldError,
  field: TitledField | undefined,
  t: Translate,
): string =>
  `${getFieldName(attr, field, t)} ${translatable ? t(message, values ?? undefined) : message}`;
