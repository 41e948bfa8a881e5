import { NumberField, useTranslator } from '@yav/core';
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
    <NumberField
      title={unit && t('Intervention_DesiredUnit', { unit })}
      defaultValue={defaultValue}
      onChange={onChange}
      // A cold room lies below zero.
      minValue={null}
      readOnly={readonly}
      required={required}
      style={style}
    />
  );
}
