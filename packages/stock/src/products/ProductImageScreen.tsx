/*
 * Shows a product's picture large, under its name and code, with the image viewer enabled. The
 * product comes whole from the route's parameters, so nothing is read here.
 */
import { type ScreenProps, YAVImage } from '@yav/core';
import { Screen, Text } from '@yav/ui';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

export function ProductImageScreen({ route }: ScreenProps<'ProductImageScreen'>) {
  const { name, code, picture } = route.params.product;
  // The square follows the window's width and is worked out again when that changes: a width of
  // 400 gives a side of 320.
  const size = useWindowDimensions().width * 0.8;

  return (
    <Screen>
      <View style={styles.texts}>
        <Text writingType="title" fontSize={18}>
          {name}
        </Text>
        <Text fontSize={14}>{code}</Text>
      </View>
      <View style={styles.picture}>
        <YAVImage
          metaFile={picture}
          enableImageViewer
          resizeMode="contain"
          imageSize={{ width: size, height: size }}
          defaultIconSize={size}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  texts: { paddingHorizontal: 20, paddingTop: 8, gap: 4 },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
