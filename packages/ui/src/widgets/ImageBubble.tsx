/*
 * Draws an image with up to eight small components around it. The components lie in a layer
 * without size, centred under the image, so their positions are measured from the middle of its
 * foot. An entry's index picks its slot: a null entry leaves its slot empty, and entries after the
 * eighth aren't drawn.
 */
import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Image } from '../feedback/Image';

type ImageBubbleProps = {
  source?: ImageSourcePropType | null;
  listComponent?: ReactNode[];
  imageSize?: number;
  defaultIconSize?: number;
  style?: StyleProp<ImageStyle>;
};

/** Height above the image's foot and distance from its middle, as shares of the image's size. */
const SLOTS: { height: number; side: 'left' | 'right'; distance: number }[] = [
  { height: 0, side: 'left', distance: 0.03 },
  { height: 0.3, side: 'left', distance: 0.3 },
  { height: 0.7, side: 'left', distance: 0.3 },
  { height: 1, side: 'left', distance: 0.03 },
  { height: 1, side: 'right', distance: 0.03 },
  { height: 0.7, side: 'right', distance: 0.3 },
  { height: 0.3, side: 'right', distance: 0.3 },
  { height: 0, side: 'right', distance: 0.03 },
];

/**
 * For an image of 100, index 1 gives `bottom: 30, left: 30`. As the layer has no width, `left`
 * moves a component to the right of the middle and `right` moves it to the left. The index must be
 * below the number of slots, which the caller's `slice` ensures.
 */
function getComponentPosition(index: number, imageSize: number): ViewStyle {
  const { height, side, distance } = SLOTS[index];

  return { bottom: height * imageSize, [side]: distance * imageSize };
}

export function ImageBubble({
  source,
  listComponent = [],
  imageSize,
  defaultIconSize = 60,
  style,
}: ImageBubbleProps) {
  const window = useWindowDimensions();
  // A fifth of the window's width, so 80 in a window of 400.
  const size = imageSize ?? window.width * 0.2;

  return (
    <View style={styles.container}>
      <Image
        source={source}
        resizeMode="contain"
        defaultIconSize={defaultIconSize}
        imageSize={{ width: size, height: size }}
        generalStyle={[styles.image, { width: size, height: size, borderRadius: size }, style]}
      />
      <View style={styles.layer}>
        {listComponent.slice(0, SLOTS.length).map(
          (component, index) =>
            component != null && (
              <View key={index} style={[styles.component, getComponentPosition(index, size)]}>
                {component}
              </View>
            ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', zIndex: 35 },
  image: { alignSelf: 'center', marginVertical: '5%' },
  layer: { width: 0, height: 0, zIndex: 40 },
  component: { position: 'absolute', zIndex: 45 },
});
