import { StockMoveCard, type StockMoveCardProps } from '../moveLines/StockMoveCard';

type SupplierArrivalCardProps = Omit<StockMoveCardProps, 'names' | 'availability' | 'doneOn'> & {
  /** The supplier's name. */
  client?: string;
};

export const SupplierArrivalCard = ({ client, ...card }: SupplierArrivalCardProps) => (
  <StockMoveCard {...card} names={[client]} doneOn="Base_RealizedOn" />
);
