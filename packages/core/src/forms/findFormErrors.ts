import type { FormConfig, FormRuleContext } from './FormConfig';
import { type FormValidationError, getValidationErrors, validateSchema } from './formValidation';
import type { FormAction } from './getActionConfig';
import { getMissingRequiredFields, updateRequiredFieldsOfConfig } from './requiredFields';

/** The user can't put right what isn't shown. */
const omitHiddenFields = (config: FormConfig, context: FormRuleContext): FormConfig => ({
  ...config,
  fields: Object.fromEntries(
    Object.entries(config.fields ?? {}).filter(([, { hideIf }]) => !hideIf?.(context)),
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

/** What keeps the action from running on the record; null when nothing does. */
export async function findFormErrors(
  { needValidation, needRequiredFields }: FormAction,
  config: FormConfig,
  context: FormRuleContext,
): Promise<FormValidationError[] | null> {
  const invalidFields = needValidation
    ? await findInvalidFields(omitHiddenFields(config, context), context.objectState)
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
