import { useTypes } from '@yav/core';
import { StyleSheet } from 'react-native';
import { DatedStatusCard, type DatedStatusCardProps } from '../cards/DatedStatusCard';

export type StockMoveCardProps = Omit<DatedStatusCardProps, 'model' | 'title' | 'badges'> & {
  reference?: string;
  availability?: number | null;
  origin?: string | null;
};

/** A stock move in a list. `texts` are what this kind of move shows under its reference. */
export function StockMoveCard({
  reference,
  availability,
  origin,
  texts = [],
  ...card
}: StockMoveCardProps) {
  const { StockMove } = useTypes();
  return (
    <DatedStatusCard
      {...card}
      model="StockMove"
      title={reference}
      badges={[{ selection: StockMove?.availableStatusSelect, value: availability }]}
      texts={[
        ...texts,
        { displayText: origin, iconName: 'tag-fill', style: styles.plain, hideIfNull: true },
      ]}
    />
  );
}

const styles = StyleSheet.create({ plain: { fontWeight: 'normal' } });
