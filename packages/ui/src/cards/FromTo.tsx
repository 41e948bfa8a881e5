/*
 * Sets two elements of the caller's side by side with an arrow pointing from the first to the
 * second. The arrow is drawn even when one of them is missing.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../elements/Icon';
import { useThemeColor } from '../theme/useThemeColor';

type FromToProps = {
  fromComponent?: ReactNode;
  toComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export const FromTo = ({ fromComponent, toComponent, style }: FromToProps) => {
  const colors = useThemeColor();

  return (
    <View style={[styles.container, style]}>
      {fromComponent}
      <View style={styles.middle}>
        <Icon name="chevron-right" size={35} color={colors.primaryColor.background} />
      </View>
      {toComponent}
    </View>
  );
};

/**
 * The middle takes all the width the two elements leave, which keeps the arrow centred between
 * them.
 */
const styles = StyleSheet.create({
  container: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
