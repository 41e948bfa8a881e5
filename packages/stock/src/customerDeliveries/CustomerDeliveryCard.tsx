import { StockMoveCard, type StockMoveCardProps } from '../moveLines/StockMoveCard';

type CustomerDeliveryCardProps = Omit<StockMoveCardProps, 'names'> & { client?: string };

export const CustomerDeliveryCard = ({ client, ...card }: CustomerDeliveryCardProps) => (
  <StockMoveCard {...card} names={[client]} />
);
