import type { StyleProp, ViewStyle } from 'react-native';
import { ProductCard } from './ProductCard';
import type { SaleProductRecord } from './SaleProductRecord';

type ProductRowProps = {
  product: SaleProductRecord;
  displayPrice?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The card of a product as the server sends it. */
export const ProductRow = ({ product, ...card }: ProductRowProps) => (
  <ProductCard
    {...card}
    picture={product.picture}
    name={product.name}
    code={product.code}
    productFamily={product.productFamily?.name}
    productCategory={product.productCategory?.name}
    description={product.description}
    isConfigurator={product.configurator != null}
    unit={product.saleCurrency?.symbol}
    salePrice={product.salePrice}
  />
);
