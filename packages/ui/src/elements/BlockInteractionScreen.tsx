import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useConfig } from '../config/useConfig';
import { useThemeColor } from '../theme/useThemeColor';

type BlockInteractionScreenProps = { hideHeader?: boolean; children?: ReactNode };

const takeTouch = () => true;

/**
 * Greys out what lies beneath and takes every touch meant for it. The phone's back button stays the
 * way out where a server keeps silent.
 */
export function BlockInteractionScreen({
  hideHeader = false,
  children,
}: BlockInteractionScreenProps) {
  const Colors = useThemeColor();
  const { headerHeight } = useConfig();
  const { width, height } = useWindowDimensions();
  return (
    // As high as the window: Android looks for lists to scroll only within a view's own bounds.
    <View style={[styles.layer, { top: hideHeader ? 0 : headerHeight, width, height }]}>
      <View
        testID="block-interaction-sheet"
        onStartShouldSetResponder={takeTouch}
        style={[
          styles.sheet,
          { width, height: height * 2, backgroundColor: Colors.secondaryColor.background },
        ]}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, zIndex: 999 },
  sheet: { position: 'absolute', top: -35, left: 0, opacity: 0.2 },
});
