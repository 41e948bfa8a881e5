/*
 * Draws an icon by name from paths that may still have to be read. While findIcon answers
 * undefined, an empty place is drawn and readAllIcons is started; null draws a question mark, and
 * found paths go to SvgPaths.
 */
import { memo, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgPaths } from '../platform/SvgPaths';
import { useThemeColor } from '../theme/useThemeColor';
import { findIcon, readAllIcons } from './icons/findIcon';
import { Text } from './Text';

type BootstrapIconProps = {
  name: string;
  size?: number;
  color?: string | null;
  style?: StyleProp<ViewStyle>;
};

/** The icon's strokes, once they are read; null for a name that no icon has. */
function useIcon(name: string) {
  const paths = findIcon(name);
  const isMissing = paths === undefined;
  // The value itself is never used: setting it makes the component draw again, and findIcon is
  // then asked anew.
  const [, setIsRead] = useState(false);

  useEffect(() => {
    if (!isMissing) {
      return;
    }
    let isShown = true;
    readAllIcons().then(
      () => {
        if (isShown) {
          setIsRead(true);
        }
      },
      // Offline in a browser: the place stays empty and the next icon asks again.
      (e) => {
        console.log(e);
      },
    );
    return () => {
      isShown = false;
    };
  }, [isMissing]);

  return paths;
}

export const BootstrapIcon = memo(function BootstrapIcon({
  name,
  size = 18,
  color,
  style,
}: BootstrapIconProps) {
  const Colors = useThemeColor();
  const paths = useIcon(name);

  // Keeps the icon's size, so that what stands around it doesn't move when the strokes arrive.
  if (paths === undefined) {
    return <View style={[{ width: size, height: size }, style]} />;
  }
  if (paths === null) {
    return (
      <Text textColor={Colors.secondaryColor_dark.background} fontSize={size / 2}>
        ?
      </Text>
    );
  }
  return <SvgPaths paths={paths} size={size} color={color ?? undefined} style={style} />;
});
