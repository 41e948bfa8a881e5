import { useTypes } from '@yav/core';
import type { ObjectCardText } from '@yav/ui';
import { DatedStatusCard, type DatedStatusCardProps } from '../cards/DatedStatusCard';

export type StockMoveCardProps = Omit<
  DatedStatusCardProps,
  'model' | 'title' | 'texts' | 'badges'
> & {
  reference?: string;
  availability?: number | null;
  origin?: string | null;
  /** Under the reference: whom or which places the move is about. */
  names: (string | null | undefined)[];
};

const toText = (displayText?: string | null): ObjectCardText => ({
  displayText,
  numberOfLines: 2,
  style: { fontWeight: 'normal' },
  hideIfNull: true,
});

/** A stock move in a list. */
export function StockMoveCard({
  reference,
  availability,
  origin,
  names,
  ...card
}: StockMoveCardProps) {
  const selection = useTypes().StockMove?.availableStatusSelect;
  return (
    <DatedStatusCard
      {...card}
      model="StockMove"
      title={reference}
      texts={[...names.map(toText), { ...toText(origin), iconName: 'tag-fill' }]}
      badges={[{ selection, value: availability }]}
    />
  );
}
