import { useTranslator } from '@yav/core';
import { FormIncrementInput } from '@yav/ui';
import type { AnswerInputProps } from './AnswerInputProps';

const ignore = () => {};

export function QuestionMeasure({
  defaultValue,
  onChange = ignore,
  readonly = false,
  required = false,
  objectState,
  style,
}: AnswerInputProps<number>) {
  const { t } = useTranslator();
  const unit = objectState?.desiredUnit?.name;
  return (
    <FormIncrementInput
      title={unit && t('Intervention_DesiredUnit', { unit })}
      defaultValue={defaultValue}
      onChange={onChange}
      decimalSpacer={t('Base_DecimalSpacer')}
      thousandSpacer={t('Base_ThousandSpacer')}
      // A cold room lies below zero.
      minValue={null}
      readOnly={readonly}
      required={required}
      style={style}
    />
  );
}
