import { type InForm, NumberField } from '@yav/core';
import type { ComponentProps } from 'react';
import { useComputedDistance } from './useComputedDistance';

type DistanceIncrementProps = InForm &
  Pick<
    ComponentProps<typeof NumberField>,
    'title' | 'defaultValue' | 'onChange' | 'required' | 'style'
  > & { readonly?: boolean };

/** Kilometres: those between the cities, until the user knows better. */
export function DistanceIncrement({
  objectState,
  defaultValue,
  onChange,
  readonly,
  ...field
}: DistanceIncrementProps) {
  const correct = useComputedDistance({ objectState }, onChange);
  return (
    <NumberField
      {...field}
      defaultValue={defaultValue}
      onChange={correct}
      readOnly={readonly}
      scale={2}
    />
  );
}
