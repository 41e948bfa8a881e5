import { useTranslator } from '@yav/core';
import { SwitchCard } from '@yav/ui';
import type { ComponentProps } from 'react';

type BillableSwitchCardProps = Pick<
  ComponentProps<typeof SwitchCard>,
  'title' | 'readonly' | 'style'
> & { defaultValue?: boolean | null; onChange: (isBillable: boolean) => void };

/** Whether the customer pays for it. */
export function BillableSwitchCard({
  title,
  defaultValue,
  onChange,
  ...card
}: BillableSwitchCardProps) {
  const { t } = useTranslator();
  return (
    <SwitchCard
      {...card}
      title={title ?? t('Hr_ToInvoice')}
      defaultValue={defaultValue === true}
      onToggle={onChange}
    />
  );
}
