/*
 * Shows a spinner in a card on top of a blocking screen while showActivityIndicator is set in the
 * shared config, and nothing otherwise. It has no props, so that flag alone turns it on and off.
 */
import { ActivityIndicator, StyleSheet, useWindowDimensions } from 'react-native';
import { useConfig } from '../config/useConfig';
import { BlockInteractionScreen } from '../elements/BlockInteractionScreen';
import { Card } from '../elements/Card';
import { useThemeColor } from '../theme/useThemeColor';

/** Covers the whole app while a long operation runs. */
export function LoadingIndicator() {
  const Colors = useThemeColor();
  const { showActivityIndicator } = useConfig();
  // Follows rotation and resizing. The card's corner is at 40% of each side: left 160, top 320 in
  // a window of 400 by 800.
  const { width, height } = useWindowDimensions();
  if (!showActivityIndicator) {
    return null;
  }
  return (
    <BlockInteractionScreen hideHeader>
      <Card style={[styles.card, { top: height * 0.4, left: width * 0.4 }]}>
        <ActivityIndicator size="large" color={Colors.primaryColor.background} />
      </Card>
    </BlockInteractionScreen>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', paddingLeft: 24, paddingRight: 24 },
});
