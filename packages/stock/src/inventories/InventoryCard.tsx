import { StyleSheet } from 'react-native';
import { DatedStatusCard, type DatedStatusCardProps } from '../cards/DatedStatusCard';

type InventoryCardProps = Pick<DatedStatusCardProps, 'status' | 'date' | 'onPress' | 'style'> & {
  reference?: string;
  stockLocation?: string;
};

export const InventoryCard = ({ reference, stockLocation, ...card }: InventoryCardProps) => (
  <DatedStatusCard
    {...card}
    model="Inventory"
    title={reference}
    texts={[{ displayText: stockLocation, style: styles.plain, hideIfNull: true }]}
  />
);

const styles = StyleSheet.create({ plain: { fontWeight: 'normal' } });
