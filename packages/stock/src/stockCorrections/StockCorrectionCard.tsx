/*
 * Shows a stock correction as a dated status card, with the product's full name as the title and
 * the location as text of normal weight; the remaining props go through to the card unchanged.
 */
import { StyleSheet } from 'react-native';
import { DatedStatusCard, type DatedStatusCardProps } from '../cards/DatedStatusCard';

type StockCorrectionCardProps = Pick<
  DatedStatusCardProps,
  'status' | 'date' | 'onPress' | 'style'
> & {
  productFullname?: string;
  /** The name of the location. */
  stockLocation?: string;
};

export const StockCorrectionCard = ({
  productFullname,
  stockLocation,
  ...card
}: StockCorrectionCardProps) => (
  <DatedStatusCard
    {...card}
    model="StockCorrection"
    title={productFullname}
    texts={[{ displayText: stockLocation, style: styles.plain }]}
  />
);

const styles = StyleSheet.create({ plain: { fontWeight: 'normal' } });
