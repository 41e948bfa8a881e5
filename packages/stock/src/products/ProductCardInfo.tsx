import { checkNullString, type MetaFile, YAVImage } from '@yav/core';
import { LabelText, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { ProductCardDetails } from './ProductCardDetails';

type ProductCardInfoProps = {
  name?: string;
  code?: string;
  picture?: Partial<MetaFile> | null;
  trackingNumber?: string | null;
  locker?: string | null;
  onPress?: () => void;
};

/** The product of a line screen. */
export const ProductCardInfo = ({
  name,
  code,
  picture = null,
  trackingNumber = null,
  locker = null,
  onPress = () => {},
}: ProductCardInfoProps) => (
  <View style={styles.row}>
    <YAVImage
      metaFile={picture as MetaFile}
      resizeMode="contain"
      imageSize={styles.picture}
      defaultIconSize={60}
    />
    <ProductCardDetails onPress={onPress} style={styles.details}>
      <Text writingType="title" fontSize={18}>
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

const styles = StyleSheet.create({
  row: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginVertical: 10,
  },
  picture: { width: 60, height: 60 },
  details: { flex: 1 },
});
