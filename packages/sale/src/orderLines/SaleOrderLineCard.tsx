/*
 * Draws an order line in the form its type calls for. SaleOrderLineCard chooses the total, with or
 * without tax, then switches on typeSelect: a standard line becomes a product card with picture,
 * price, quantity and total, while titles and pack borders become plain cards that can't be
 * pressed. The end of a pack can carry a total as well. An unknown type, or selections that aren't
 * there, draws nothing.
 */
import {
  usePictureImage,
  useQuantityFormat,
  useTranslator,
  useTypes,
  useUnitPriceFormat,
} from '@yav/core';
import { HtmlInput, ObjectCard, type ObjectCardText, TextUnit } from '@yav/ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SaleOrderLineRecord } from './SaleOrderLineRecord';

type SaleOrderLineCardProps = Pick<
  SaleOrderLineRecord,
  | 'typeSelect'
  | 'product'
  | 'productName'
  | 'price'
  | 'qty'
  | 'inTaxTotal'
  | 'exTaxTotal'
  | 'description'
> & {
  /** The name of the unit. */
  unit?: string | null;
  /** The order's totals hold all taxes. */
  SOinAti?: boolean | null;
  /**
   * Read for end-of-pack lines alone; false, null or undefined leaves their total out.
   */
  isShowEndOfPackTotal?: boolean | null;
  currencySymbol?: string | null;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * An undefined total means no side badge at all, which is how titles and pack starts go without
 * one.
 */
type PartCardProps = { texts: ObjectCardText[]; total?: string; unit?: string | null } & Pick<
  SaleOrderLineCardProps,
  'style'
>;

/** What orders the lines: it opens nothing. */
const PartCard = ({ texts, total, unit, style }: PartCardProps) => (
  <ObjectCard
    touchable={false}
    showArrow={false}
    style={style}
    upperTexts={{ items: texts }}
    sideBadges={
      total === undefined
        ? undefined
        : { items: [{ customComponent: <TextUnit defaultColor value={total} unit={unit} /> }] }
    }
  />
);

function ProductLineCard({
  product,
  productName,
  price,
  qty,
  unit,
  total,
  currencySymbol,
  onPress,
  style,
}: Omit<SaleOrderLineCardProps, 'typeSelect'> & { total: string }) {
  const { t } = useTranslator();
  const image = usePictureImage(product?.picture);
  // Without a product, the line's own name is the title and the second text, being equal, is
  // hidden. With product 'Chair' and productName 'Chair, oak, L' both are shown.
  const name = product?.name ?? productName;
  const formatPrice = useUnitPriceFormat();
  const formatQuantity = useQuantityFormat();
  return (
    <ObjectCard
      image={image}
      onPress={onPress}
      iconLeftMargin={8}
      style={style}
      upperTexts={{
        items: [
          // The size stands at the end.
          { displayText: name, isTitle: true, numberOfLines: null },
          { displayText: productName, hideIfNull: true, hideIf: productName === name },
        ],
      }}
      lowerTexts={{
        items: [{ indicatorText: t('Sale_UnitPrice'), displayText: formatPrice(price) }],
      }}
      sideBadges={{
        style: styles.figures,
        items: [
          { customComponent: <TextUnit value={formatQuantity(qty)} unit={unit} fontSize={16} /> },
          { customComponent: <TextUnit value={total} unit={currencySymbol} fontSize={16} /> },
        ],
      }}
    />
  );
}

/** A line of an order, which looks as its type wants it. */
export function SaleOrderLineCard({ typeSelect, style, ...line }: SaleOrderLineCardProps) {
  const { t } = useTranslator();
  const types = useTypes().SaleOrderLine?.typeSelect;
  // A missing flag counts as without tax: with inTaxTotal 120 and exTaxTotal 100, SOinAti true
  // gives 120, while false or null gives 100. It is formatted before the return below because the
  // format comes from a hook.
  const total = useUnitPriceFormat()(line.SOinAti ? line.inTaxTotal : line.exTaxTotal);
  if (types === undefined) return null;
  const name = { displayText: line.productName, isTitle: true };

  // The cases are compared strictly with the declared numbers, so Standard matches 0 itself; null
  // or undefined falls to the default and is not taken for a standard line.
  switch (typeSelect) {
    case types.Standard:
      return <ProductLineCard {...line} total={total} style={style} />;
    // An empty description is hidden; otherwise it is wrapped with pointerEvents none, so the HTML
    // view takes no touches.
    case types.Title:
      return (
        <PartCard
          style={style}
          texts={[
            name,
            {
              hideIf: !line.description,
              customComponent: (
                <View pointerEvents="none" style={styles.description}>
                  <HtmlInput defaultInput={line.description} readonly />
                </View>
              ),
            },
          ]}
        />
      );
    case types.StartOfPack:
      return (
        <PartCard style={style} texts={[{ displayText: t('Sale_SOLineType_StartOfPack') }, name]} />
      );
    case types.EndOfPack:
      return (
        <PartCard
          style={style}
          texts={[{ displayText: t('Sale_SOLineType_EndOfPack') }, name]}
          total={line.isShowEndOfPackTotal ? total : undefined}
          unit={line.currencySymbol}
        />
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  figures: { alignItems: 'flex-end', gap: 4 },
  description: { width: '100%' },
});
