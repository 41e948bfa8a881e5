import { memo, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgPaths } from '../platform/SvgPaths';
import { useThemeColor } from '../theme/useThemeColor';
import { commonIcons } from './icons/commonIcons';
import type { IconTable } from './icons/IconTable';
import { Text } from './Text';

export type BootstrapIconProps = {
  name: string;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

let allIcons: IconTable | undefined;

/** The icons at hand, or the whole set for a name that isn't among them, once it is read. */
function useIconTable(name: string): IconTable | undefined {
  const isCommon = commonIcons[name] != null;
  const [, setIsRead] = useState(allIcons != null);

  useEffect(() => {
    if (isCommon || allIcons != null) {
      return;
    }
    let isShown = true;
    import('./icons/allIcons').then(
      (table) => {
        allIcons = table.allIcons;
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
  }, [isCommon]);

  return isCommon ? commonIcons : allIcons;
}

export const BootstrapIcon = memo(function BootstrapIcon({
  name,
  size = 18,
  color,
  style,
}: BootstrapIconProps) {
  const Colors = useThemeColor();
  const icons = useIconTable(name);
  const paths = icons?.[name];

  if (icons == null) {
    return <View style={[{ width: size, height: size }, style]} />;
  }
  if (paths == null) {
    return (
      <Text textColor={Colors.secondaryColor_dark.background} fontSize={size / 2}>
        ?
      </Text>
    );
  }
  return <SvgPaths paths={paths} size={size} color={color} style={style} />;
});
