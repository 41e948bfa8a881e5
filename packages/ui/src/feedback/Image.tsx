import { useState } from 'react';
import {
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  Image as NativeImage,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../elements/Icon';
import { useWasInSight } from '../lists/rowSight';
import { useThemeColor } from '../theme/useThemeColor';

type ImageProps = {
  source?: ImageSourcePropType | null;
  resizeMode?: ImageResizeMode;
  imageSize?: StyleProp<ImageStyle>;
  generalStyle?: StyleProp<ViewStyle>;
  defaultIconSize?: number;
};

// Callers often write the source anew at each drawing: the same address is the same picture.
const getAddress = (source: ImageProps['source']) =>
  source != null && typeof source === 'object' && 'uri' in source ? source.uri : source;

/**
 * A picture, or a camera where there is none or it can't be loaded. In a list it is loaded once its row
 * is in sight.
 */
export function Image({
  source,
  resizeMode,
  imageSize,
  generalStyle,
  defaultIconSize = 60,
}: ImageProps) {
  const Colors = useThemeColor();
  const wasInSight = useWasInSight();
  const [canLoad, setCanLoad] = useState(true);
  const address = getAddress(source);
  const [lastAddress, setLastAddress] = useState(address);
  if (address !== lastAddress) {
    setLastAddress(address);
    setCanLoad(true);
  }

  if (source == null || !canLoad) {
    return (
      <Icon
        name="camera-fill"
        size={defaultIconSize}
        color={Colors.secondaryColor.background_light}
        style={generalStyle}
      />
    );
  }
  return (
    <NativeImage
      source={wasInSight ? source : undefined}
      resizeMode={resizeMode}
      onError={() => setCanLoad(false)}
      style={[imageSize, generalStyle as StyleProp<ImageStyle>]}
    />
  );
}
