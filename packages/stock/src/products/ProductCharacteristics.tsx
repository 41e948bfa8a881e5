/*
 * Shows the head of a product's details: a card with a large pressable picture, the name and code
 * beside it, and a wrapping row of badges below. The badges are built as a list of title and
 * colour, in which an entry without a title stands for a badge that doesn't apply. The procurement
 * method arrives as a stored value and is turned into its title through the types of the `Product`
 * model.
 */
import { useTranslator, useTypeHelpers, useTypes, YAVImage } from '@yav/core';
import { Badge, Card, Text, useThemeColor } from '@yav/ui';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { RelatedRecord } from './StockProductRecord';

type ProductCharacteristicsProps = {
  name?: string;
  code?: string;
  picture?: RelatedRecord | null;
  /**
   * Only the picture reacts to a press; the rest of the card doesn't.
   */
  onPressImage?: () => void;
  category?: string | null;
  procurMethod?: string | null;
  prototype?: boolean;
  unrenewed?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function ProductCharacteristics({
  name,
  code,
  picture,
  onPressImage,
  category,
  procurMethod,
  prototype,
  unrenewed,
  style,
}: ProductCharacteristicsProps) {
  const { t } = useTranslator();
  const { Product } = useTypes();
  const { getItemTitle } = useTypeHelpers();
  const { primaryColor, plannedColor, priorityColor, cautionColor } = useThemeColor();
  // The list has four entries in a fixed order whatever the product is, which is why the index can
  // serve as key. A flag that is false or absent makes its title falsy, and the entry is skipped:
  // a prototype with category "Tools", no procurement method title and `unrenewed` false gets two
  // badges, "Tools" and the prototype one.
  const badges = [
    { title: category, color: primaryColor },
    { title: getItemTitle(Product?.procurementMethodSelect, procurMethod), color: plannedColor },
    { title: prototype && t('Stock_Prototype'), color: priorityColor },
    { title: unrenewed && t('Stock_Unrenewed'), color: cautionColor },
  ];

  return (
    <Card style={[styles.card, style]}>
      <View style={styles.row}>
        <TouchableOpacity
          accessibilityRole="imagebutton"
          accessibilityLabel={name}
          activeOpacity={0.9}
          onPress={onPressImage}
        >
          <YAVImage
            metaFile={picture}
            resizeMode="contain"
            imageSize={styles.picture}
            defaultIconSize={120}
          />
        </TouchableOpacity>
        <View style={styles.texts}>
          <Text writingType="title" fontSize={18}>
            {name}
          </Text>
          <Text fontSize={14}>{code}</Text>
        </View>
      </View>
      <View style={styles.badges}>
        {badges.map(
          ({ title, color }, index) => title && <Badge key={index} title={title} color={color} />,
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: '90%', alignSelf: 'center', gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 120, height: 120 },
  texts: { flex: 1, gap: 4 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
