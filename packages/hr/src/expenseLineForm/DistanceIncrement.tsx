import { useDispatch, useTranslator } from '@yav/core';
import { FormIncrementInput } from '@yav/ui';
import type { ComponentProps } from 'react';
import type { InForm } from '../imputation/useFormLimit';
import { needUpdateDistance } from './distanceSlice';
import { useComputedDistance } from './useComputedDistance';

type DistanceIncrementProps = InForm &
  Pick<
    ComponentProps<typeof FormIncrementInput>,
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
  const { t } = useTranslator();
  const dispatch = useDispatch();
  useComputedDistance({ objectState }, onChange);

  const correct = (distance: number) => {
    dispatch(needUpdateDistance(false));
    onChange(distance);
  };
  return (
    <FormIncrementInput
      {...field}
      defaultValue={defaultValue}
      onChange={correct}
      readOnly={readonly}
      decimalSpacer={t('Base_DecimalSpacer')}
      thousandSpacer={t('Base_ThousandSpacer')}
    />
  );
}
