import { useNavigation, useTranslator } from '@yav/core';
import { FloatingButton, useThemeColor } from '@yav/ui';
import type { SaleProductRecord } from './SaleProductRecord';

/** Leads to what belongs to a product. */
export function ProductFloatingButton({ product }: { product: SaleProductRecord }) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const { plannedColor, progressColor, priorityColor } = useThemeColor();
  return (
    <FloatingButton
      translator={t}
      actions={[
        {
          key: 1,
          title: 'Sale_SeeComplementaryProducts',
          iconName: 'diagram-3-fill',
          color: plannedColor,
          onPress: () => navigate('ComplementaryProductsScreen'),
        },
        {
          key: 2,
          title: 'Sale_SeePriceLists',
          iconName: 'currency-dollar',
          color: progressColor,
          onPress: () => navigate('ProductSalePriceListsScreen'),
        },
        {
          key: 3,
          title: 'Sale_SeeVariantProducts',
          iconName: 'palette2',
          color: priorityColor,
          onPress: () => navigate('VariantProductsScreen'),
          hideIf: product.productVariant == null,
        },
      ]}
    />
  );
}
