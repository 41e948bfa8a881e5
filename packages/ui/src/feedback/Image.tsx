import { useEffect, useState } from 'react';
import {
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  Image as NativeImage,
  type StyleProp,
} from 'react-native';
import { Icon } from '../elements/Icon';
import { useThemeColor } from '../theme/useThemeColor';

export type ImageProps = {
  source?: ImageSourcePropType | null;
  resizeMode?: ImageResizeMode;
  imageSize?: StyleProp<ImageStyle>;
  generalStyle?: StyleProp<any>;
  defaultIconSize?: number;
};

/** A picture, or a camera where there is none or it can't be loaded. */
export function Image({
  source,
  resizeMode,
  imageSize,
  generalStyle,
  defaultIconSize = 60,
}: ImageProps) {
  const Colors = useThemeColor();
  const [canLoad, setCanLoad] = useState(true);

  useEffect(() => {
    if (source == null) {
      return;
    }
    const timer = setTimeout(() => setCanLoad(true));
    return () => clearTimeout(timer);
  }, [source]);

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
      source={source}
      resizeMode={resizeMode}
      onError={() => setCanLoad(false)}
      style={[imageSize, generalStyle]}
    />
  );
}
