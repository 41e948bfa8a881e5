import { clipboardProvider, StatusCard, useTypes } from '@yav/core';
import type { ManufOrderRecord } from './ManufOrderRecord';

/** An order that is made together with another one. A tap copies its reference. */
export function LinkedManufacturingOrderCard({
  manufOrderSeq = '',
  statusSelect,
}: Pick<ManufOrderRecord, 'manufOrderSeq' | 'statusSelect'>) {
  const status = { selection: useTypes().ManufOrder?.statusSelect, value: statusSelect };
  return (
    <StatusCard
      status={status}
      badges={[status]}
      showArrow={false}
      onPress={() => clipboardProvider.copyToClipboard(manufOrderSeq)}
      upperTexts={{ items: [{ iconName: 'tag-fill', displayText: manufOrderSeq }] }}
    />
  );
}
