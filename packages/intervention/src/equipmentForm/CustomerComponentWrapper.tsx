import type { ComponentType } from 'react';
import type { EquipmentRecord } from '../equipment/EquipmentRecord';
import type { OfCustomer } from './OfCustomer';

/** Makes of a picker a form field that offers what belongs to the customer of the form's record. */
export const CustomerComponentWrapper =
  <Props extends OfCustomer>(Picker: ComponentType<Props>) =>
  ({ objectState, ...props }: Props & { objectState?: Partial<EquipmentRecord> }) => (
    <Picker {...(props as unknown as Props)} customerId={objectState?.partner?.id} />
  );
