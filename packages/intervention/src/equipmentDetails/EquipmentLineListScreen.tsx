/*
 * Lists the product lines of the equipment whose form was open. The record from
 * OpenedEquipmentScreen is the owner of the list, and each line is flattened into the plain props
 * of EquipmentLineCard.
 */
import { type RecordCardProps, RecordList, type RecordListTable, useNoOpening } from '@yav/core';
import { memo } from 'react';
import { EquipmentDetailsHeader } from '../equipment/EquipmentDetailsHeader';
import { EquipmentLineCard } from './EquipmentLineCard';
import { type EquipmentLineRecord, equipmentLineReducer } from './equipmentLineSlice';
import { OpenedEquipmentScreen } from './OpenedEquipmentScreen';

/**
 * Stands outside the component so that the table and its memoized card keep their identity between
 * renders; a card made during render would be mounted anew each time. Lines have no screen of
 * their own, hence useNoOpening.
 */
const LINES: RecordListTable<EquipmentLineRecord> = {
  place: equipmentLineReducer.places.equipmentLineList,
  Card: memo(({ record: line }: RecordCardProps<EquipmentLineRecord>) => (
    <EquipmentLineCard
      productName={line.product?.name}
      productCode={line.product?.code}
      trackingNumber={line.trackingNumber?.trackingNumberSeq}
      comments={line.comments}
      quantity={line.quantity}
      unit={line.product?.unit?.name}
    />
  )),
  useOpening: useNoOpening,
};

export const EquipmentLineListScreen = () => (
  <OpenedEquipmentScreen>
    {(equipment) => (
      <RecordList
        table={LINES}
        owner={equipment}
        header={<EquipmentDetailsHeader equipment={equipment} />}
      />
    )}
  </OpenedEquipmentScreen>
);
