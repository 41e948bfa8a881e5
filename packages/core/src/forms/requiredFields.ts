import type { FormConfig, FormRuleContext } from './FormConfig';
import { getFields } from './formLayout';
import type { RecordData } from './formRecordApi';

/** The form with what is required of this very record. Nobody can fill in what isn't shown. */
export const updateRequiredFieldsOfConfig = (
  config: FormConfig | null,
  context: FormRuleContext,
): FormConfig | null =>
  config && {
    ...config,
    fields: Object.fromEntries(
      Object.entries(config.fields ?? {}).map(([key, field]) => [
        key,
        {
          ...field,
          required:
            field.hideIf?.(context) !== true &&
            (field.required || Boolean(field.requiredIf?.(context))),
        },
      ]),
    ),
  };

/** 0, false and an empty text are values. */
export const getMissingRequiredFields = (
  object: RecordData | null | undefined,
  config: FormConfig | null,
): string[] =>
  getFields(config)
    .filter(({ key, required }) => required === true && object?.[key] == null)
    .map(({ key }) => key);

export function isObjectMissingRequiredField(
  object: RecordData | null | undefined,
  config: FormConfig | null,
): boolean {
  if (config == null) return false;
  return object == null || getMissingRequiredFields(object, config).length > 0;
}
