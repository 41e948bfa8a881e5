/*
 * Turns three note fields of an order into cards, in the sequence of the list below and all under
 * the same title.
 */
import { useTranslator } from '@yav/core';
import { NotesCard } from '@yav/ui';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';

/**
 * The names also serve as React keys, so none may appear twice.
 */
const NOTES = ['note', 'moCommentFromSaleOrder', 'moCommentFromSaleOrderLine'] as const;

export function ManufacturingOrderNotesCardList({ manufOrder }: { manufOrder: ManufOrderRecord }) {
  const { t } = useTranslator();
  return NOTES.map((field) => (
    <NotesCard key={field} title={t('Manufacturing_Notes')} data={manufOrder[field]} />
  ));
}
