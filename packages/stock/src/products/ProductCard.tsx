/*
 * Shows a product as a list card with a badge for the stock that the user's active company has of
 * it. The product's id and version go to the stock hook together with the company's id; the figure
 * that comes back is turned into a text and a colour, and `StockedProductCard` does the layout.
 */
import { useSelector, useTranslator } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { StockedProductCard, type StockedProductCardProps } from './StockedProductCard';
import { useAvailableStock } from './useAvailableStock';

type ProductCardProps = StockedProductCardProps & { productId?: number; productVersion?: number };

/** A product in a list, and whether the user's company has any of it. */
export function ProductCard({ productId, productVersion, ...product }: ProductCardProps) {
  const companyId = useSelector(({ user }) => user.user?.activeCompany?.id);
  const availableStock = useAvailableStock({ productId, productVersion, companyId });
  const availability = useAvailability(availableStock);
  return (
    <StockedProductCard
      {...product}
      pictureSize={60}
      // Variants differ at the end of their names.
      nameLines={4}
      availability={availability}
    />
  );
}

function useAvailability(availableStock: number | null) {
  const { t } = useTranslator();
  const { secondaryColor, successColor, errorColor } = useThemeColor();
  // Null must be caught before the comparison, since `null > 0` is false and would read as
  // unavailable. So null shows the calculating text, 0 unavailable and 3 available.
  if (availableStock === null) {
    return { displayText: t('Stock_Calculing'), color: secondaryColor };
  }
  return availableStock > 0
    ? { displayText: t('Stock_Available'), color: successColor }
    : { displayText: t('Stock_Unavailable'), color: errorColor };
}
