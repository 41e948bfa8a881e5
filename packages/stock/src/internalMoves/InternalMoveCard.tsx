/*
 * Shows an internal move on the common stock move card, with its name as the reference and both
 * locations as names, origin first.
 */
import { StockMoveCard, type StockMoveCardProps } from '../moveLines/StockMoveCard';

type InternalMoveCardProps = Omit<StockMoveCardProps, 'reference' | 'names' | 'doneOn'> & {
  /** The reference. */
  name?: string;
  fromStockLocation?: string;
  toStockLocation?: string;
};

export const InternalMoveCard = ({
  name,
  fromStockLocation,
  toStockLocation,
  ...card
}: InternalMoveCardProps) => (
  <StockMoveCard {...card} reference={name} names={[fromStockLocation, toStockLocation]} />
);
