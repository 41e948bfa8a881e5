import { useTranslator } from '@yav/core';
import { Card, Icon, Text, useThemeColor } from '@yav/ui';
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';

type Place = {
  caption?: string;
  name?: string | null;
  touchable: boolean;
  hasEditIcon: boolean;
  onPress?: () => void;
};

const PlaceHalf = ({ caption, name, touchable, hasEditIcon, onPress }: Place) => (
  <TouchableOpacity
    accessibilityRole={touchable ? 'button' : undefined}
    activeOpacity={0.9}
    disabled={!touchable}
    onPress={onPress}
    style={styles.half}
  >
    {caption && (
      <Text writingType="important" style={styles.text}>
        {caption}
      </Text>
    )}
    <Text writingType="important" numberOfLines={3} style={styles.text}>
      {name}
    </Text>
    {hasEditIcon && <Icon name="pencil-fill" size={14} />}
  </TouchableOpacity>
);

type LocationsMoveCardProps = {
  fromStockLocation?: string | null;
  toStockLocation?: string | null;
  /** The places are lockers. */
  isLockerCard?: boolean;
  touchableFrom?: boolean;
  editIconFrom?: boolean;
  touchableTo?: boolean;
  editIconTo?: boolean;
  onPressFrom?: () => void;
  onPressTo?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** From one place to another. */
export function LocationsMoveCard({
  fromStockLocation,
  toStockLocation,
  isLockerCard = false,
  touchableFrom = false,
  editIconFrom = false,
  touchableTo = false,
  editIconTo = false,
  onPressFrom,
  onPressTo,
  style,
}: LocationsMoveCardProps) {
  const { t } = useTranslator();
  const { primaryColor } = useThemeColor();
  const { width } = useWindowDimensions();

  return (
    <Card style={[styles.row, style]}>
      <PlaceHalf
        caption={isLockerCard ? t('Stock_FromLocker') : undefined}
        name={fromStockLocation}
        touchable={touchableFrom}
        hasEditIcon={editIconFrom}
        onPress={onPressFrom}
      />
      <Icon name="chevron-right" size={width * 0.05} color={primaryColor.background} />
      <PlaceHalf
        caption={isLockerCard ? t('Stock_ToLocker') : undefined}
        name={toStockLocation}
        touchable={touchableTo}
        hasEditIcon={editIconTo}
        onPress={onPressTo}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { width: '90%', alignSelf: 'center', flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1, alignItems: 'center' },
  text: { textAlign: 'center' },
});
