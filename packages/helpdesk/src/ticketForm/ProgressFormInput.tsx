import { NumberField } from '@yav/core';
import type { ComponentProps } from 'react';

type ProgressFormInputProps = Pick<
  ComponentProps<typeof NumberField>,
  'title' | 'defaultValue' | 'onChange' | 'required' | 'style'
> & { readonly?: boolean };

const STEP = 10;

const roundToStep = (percent: number) => Math.round(percent / STEP) * STEP;

/** A percentage in steps of ten. One in between stays in the record until the user changes it. */
export const ProgressFormInput = ({
  defaultValue,
  readonly = false,
  ...field
}: ProgressFormInputProps) => (
  <NumberField
    {...field}
    defaultValue={roundToStep(Number(defaultValue ?? 0))}
    readOnly={readonly}
    defaultFormatting={false}
    stepSize={STEP}
    isStepped
    maxValue={100}
  />
);
