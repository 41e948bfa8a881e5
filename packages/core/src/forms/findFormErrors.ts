import type { FormConfig, FormRuleContext } from './FormConfig';
import type { RecordData } from './formRecordApi';
import { type FormValidationError, getValidationErrors, validateSchema } from './formValidation';
import type { FormAction } from './getActionConfig';
import { getMissingRequiredFields, updateRequiredFieldsOfConfig } from './requiredFields';

/**
 * The user can't put right what isn't shown, and hasn't to put right what the record held before:
 * of such a field only its absence counts.
 */
const omitFieldsOfOthers = (
  config: FormConfig,
  context: FormRuleContext,
  base: RecordData,
): FormConfig => ({
  ...config,
  fields: Object.fromEntries(
    Object.entries(config.fields ?? {}).filter(([key, { hideIf }]) => {
      const value = context.objectState?.[key];
      return !hideIf?.(context) && (value == null || !Object.is(value, base[key]));
    }),
  ),
});

async function findInvalidFields(config: FormConfig, record: FormRuleContext['objectState']) {
  try {
    await validateSchema(config, record);
    return null;
  } catch (failure) {
    const errors = getValidationErrors(failure);
    if (!errors) console.error('The form cannot be checked:', failure);
    return errors ?? [];
  }
}

/**
 * What keeps the action from running on the record; null when nothing does. `base` is the record
 * without the user's changes.
 */
export async function findFormErrors(
  { needValidation, needRequiredFields }: FormAction,
  config: FormConfig,
  context: FormRuleContext,
  base: RecordData = {},
): Promise<FormValidationError[] | null> {
  const invalidFields = needValidation
    ? await findInvalidFields(omitFieldsOfOthers(config, context, base), context.objectState)
    : null;
  const missingFields = needRequiredFields
    ? getMissingRequiredFields(context.objectState, updateRequiredFieldsOfConfig(config, context))
        .filter((key) => !invalidFields?.some(({ attr }) => attr === key))
        .map(
          (attr): FormValidationError => ({
            attr,
            message: 'Base_FormValidation_Required',
            values: null,
            translatable: true,
          }),
        )
    : [];
  return invalidFields || missingFields.length > 0
    ? [...(invalidFields ?? []), ...missingFields]
    : null;
}
