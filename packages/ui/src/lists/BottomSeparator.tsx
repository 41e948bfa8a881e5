/*
 * Draws the tinted, bordered bar that closes a group of rows. Its height is fixed at 30, so the
 * text is held to one line.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';

/** What a grouped list shows under a group. */
export type GroupBottomSeparator = { text?: string };

/**
 * Without `text` the bar still stands there, empty; to have no bar, the caller must not render it.
 */
export function BottomSeparator({ text }: GroupBottomSeparator) {
  const Colors = useThemeColor();
  return (
    <View
      style={[
        styles.container,
        {
          borderColor: Colors.secondaryColor.background,
          backgroundColor: Colors.secondaryColor.background_light,
        },
      ]}
    >
      <Text numberOfLines={1}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: '90%',
    height: 30,
    marginTop: 2,
    borderRadius: 8,
    borderWidth: 2,
  },
});
