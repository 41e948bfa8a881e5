/*
 * Draws a product as a row: its picture on the left and, beside it, a pressable block with the
 * name, the code and, where they have a value, the tracking number and the locker. It reads
 * nothing itself and shows just what it is given. Only the block of texts reacts to a press, as
 * `onPress` goes to `ProductCardDetails` and not to the picture.
 */
import { YAVImage } from '@yav/core';
import { checkNullString, LabelText, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { ProductCardDetails } from './ProductCardDetails';
import type { RelatedRecord } from './StockProductRecord';

type ProductCardInfoProps = {
  name?: string;
  code?: string;
  picture?: RelatedRecord | null;
  trackingNumber?: string | null;
  locker?: string | null;
  onPress?: () => void;
};

/** The product that a line is about. */
export function ProductCardInfo({
  name,
  code,
  picture = null,
  trackingNumber = null,
  locker = null,
  onPress,
}: ProductCardInfoProps) {
  return (
    <View style={styles.row}>
      <YAVImage
        metaFile={picture}
        resizeMode="contain"
        imageSize={styles.picture}
        generalStyle={styles.pictureBox}
        defaultIconSize={60}
      />
      <ProductCardDetails onPress={onPress} style={styles.details}>
        <Text writingType="title" fontSize={18} numberOfLines={4}>
          {name}
        </Text>
        <Text fontSize={14}>{code}</Text>
        {!checkNullString(trackingNumber) && (
          <LabelText iconName="qr-code" size={15} title={trackingNumber} />
        )}
        {!checkNullString(locker) && <LabelText iconName="geo-alt-fill" size={15} title={locker} />}
      </ProductCardDetails>
    </View>
  );
}

/**
 * The picture keeps its 60 by 60 and `details` takes what is left of the row, so a long name wraps
 * within its four lines and doesn't push the picture aside.
 */
const styles = StyleSheet.create({
  row: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 10,
  },
  picture: { width: 60, height: 60 },
  pictureBox: { marginRight: 10 },
  details: { flex: 1 },
});
