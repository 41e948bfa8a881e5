import { StockMoveCard, type StockMoveCardProps } from '../moveLines/StockMoveCard';

type CustomerDeliveryCardProps = Omit<StockMoveCardProps, 'texts'> & { client?: string };

export const CustomerDeliveryCard = ({ client, ...card }: CustomerDeliveryCardProps) => (
  <StockMoveCard {...card} texts={[{ displayText: client, numberOfLines: 2, hideIfNull: true }]} />
);
