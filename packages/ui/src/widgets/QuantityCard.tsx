import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card } from '../elements/Card';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { Increment } from '../inputs/Increment';
import { useDigitFormat } from '../utils/digitFormats';
import type { Translator } from '../utils/texts';

type QuantityCardProps = {
  labelQty?: string;
  /** null: there is none yet, which is no 0. */
  defaultValue?: number | string | null;
  editable?: boolean;
  onValueChange?: (value: number) => void;
  /** A number is being typed; `onValueChange` gets it once it is whole. */
  onTyping?: () => void;
  isBigButton?: boolean;
  actionQty?: boolean;
  iconName?: string;
  onPressActionQty?: () => void;
  translator?: Translator;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function QuantityCard({
  labelQty,
  defaultValue = 0,
  editable,
  onValueChange = () => {},
  onTyping,
  isBigButton = false,
  actionQty = false,
  iconName = 'pencil-fill',
  onPressActionQty = () => {},
  translator,
  children,
  style,
}: QuantityCardProps) {
  const formatQuantity = useDigitFormat();
  const hasContent = Children.toArray(children).length > 0;

  const quantity = (
    <>
      {labelQty != null && <Text fontSize={16}>{labelQty}</Text>}
      {editable ? (
        // The plain value, not its rounded text: leaving the field untouched must not round it.
        <Increment
          accessibilityLabel={labelQty}
          value={defaultValue}
          noneText=""
          decimalSpacer={translator?.('Base_DecimalSpacer')}
          thousandSpacer={translator?.('Base_ThousandSpacer')}
          onValueChange={onValueChange}
          onTyping={onTyping}
          isBigButton={isBigButton}
        />
      ) : (
        <Text writingType="important" fontSize={hasContent ? 24 : 16}>
          {formatQuantity(defaultValue)}
        </Text>
      )}
    </>
  );

  if (!hasContent) {
    return <Card style={[styles.plainCard, style]}>{quantity}</Card>;
  }

  return (
    <Card style={styles.card}>
      <View style={styles.upperSection}>
        <View style={styles.content}>{children}</View>
        {actionQty && (
          <Icon
            name={iconName}
            size={17}
            touchable
            onPress={() => onPressActionQty()}
            style={styles.action}
          />
        )}
      </View>
      <View style={styles.lowerSection}>{quantity}</View>
    </Card>
  );
}

const styles = StyleSheet.create({
  plainCard: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  card: { width: '90%', alignSelf: 'center', marginVertical: 4, paddingLeft: 16, paddingRight: 16 },
  upperSection: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingBottom: 8,
    borderBottomWidth: 0.5,
    borderBottomColor: '#000000',
  },
  content: { flex: 1 },
  action: { width: 44, height: 44, justifyContent: 'center' },
  lowerSection: { alignItems: 'center', paddingTop: 8 },
});
