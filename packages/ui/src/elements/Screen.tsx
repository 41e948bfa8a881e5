import { type ReactNode, useEffect, useState } from 'react';
import {
  ActivityIndicator,
  Keyboard,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useConfig } from '../config/useConfig';
import { hideNavigationBar } from '../platform/hideNavigationBar';
import { rememberForTheme } from '../theme/rememberForTheme';
import { useThemeColor } from '../theme/useThemeColor';
import { FootPlace } from './FootPlace';

export type ScreenProps = {
  children?: ReactNode;
  /** Stay in a footer below the children. */
  fixedItems?: ReactNode;
  removeSpaceOnTop?: boolean;
  loading?: boolean;
  hideButtonBackground?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The height of a footer panel that holds nothing: its own inner space, and a border's rounding. */
const EMPTY_FOOTER_HEIGHT = 21;

function useHiddenNavigationBar() {
  useEffect(() => {
    hideNavigationBar();
    // The system shows its bar again together with the keyboard.
    const subscription = Keyboard.addListener('keyboardDidHide', hideNavigationBar);
    return () => subscription.remove();
  }, []);
}

export function Screen({
  children,
  fixedItems,
  removeSpaceOnTop = false,
  loading = false,
  hideButtonBackground = false,
  style,
}: ScreenProps) {
  const { showActivityIndicator } = useConfig();
  const [footerHeight, setFooterHeight] = useState(0);
  const styles = getStyles(useThemeColor());
  useHiddenNavigationBar();

  if (loading) {
    return <ActivityIndicator size="large" style={styles.spinner} />;
  }

  const isPanel = footerHeight > EMPTY_FOOTER_HEIGHT;
  return (
    <View
      style={[
        styles.container,
        !removeSpaceOnTop && styles.spaceOnTop,
        style,
        showActivityIndicator === true && styles.blocked,
      ]}
    >
      <View style={styles.content}>{children}</View>
      {fixedItems != null && (
        <FootPlace
          onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
          style={[
            styles.footer,
            isPanel && styles.panel,
            isPanel && !hideButtonBackground && styles.panelShadow,
          ]}
        >
          {fixedItems}
        </FootPlace>
      )}
    </View>
  );
}

const getStyles = rememberForTheme((Colors) =>
  StyleSheet.create({
    spinner: { flex: 1 },
    // On a phone the order of what lies inside would otherwise count outside as well, and a screen's
    // band cover the menu that opens from its header.
    container: {
      flex: 1,
      // A pop-up centres what it holds.
      alignSelf: 'stretch',
      backgroundColor: Colors.screenBackgroundColor,
      isolation: 'isolate',
    },
    spaceOnTop: { paddingTop: '1.5%' },
    blocked: { pointerEvents: 'none' },
    content: { flex: 1 },
    footer: { width: '100%', alignItems: 'center' },
    panel: {
      backgroundColor: Colors.backgroundColor,
      borderTopLeftRadius: 13,
      borderTopRightRadius: 13,
      paddingVertical: 10,
    },
    panelShadow: {
      elevation: 24,
      shadowColor: Colors.secondaryColor_dark.background,
      shadowOpacity: 0.15,
      shadowRadius: 8,
      shadowOffset: { width: 0, height: -2 },
    },
  }),
);
