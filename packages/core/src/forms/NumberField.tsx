import { FormIncrementInput } from '@yav/ui';
import type { ComponentProps } from 'react';
import { useOpenText } from '../searchLists/useOpenText';
import { useTranslator } from '../translations/useTranslator';

/** A number of a form, written as in the user's language. A save doesn't go without what is typed. */
export function NumberField(props: ComponentProps<typeof FormIncrementInput>) {
  const { t } = useTranslator();
  const onOpenText = useOpenText('Base_FormValidation_Number', props.title);
  return (
    <FormIncrementInput
      decimalSpacer={t('Base_DecimalSpacer')}
      thousandSpacer={t('Base_ThousandSpacer')}
      onOpenText={onOpenText}
      {...props}
    />
  );
}
