import { type InForm, NumberField, useDispatch } from '@yav/core';
import type { ComponentProps } from 'react';
import { needUpdateDistance } from './distanceSlice';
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
  const dispatch = useDispatch();
  useComputedDistance({ objectState }, onChange);

  const correct = (distance: number) => {
    dispatch(needUpdateDistance(false));
    onChange(distance);
  };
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
