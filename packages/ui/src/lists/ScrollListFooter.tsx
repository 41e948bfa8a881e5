import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';
import type { Translator } from '../utils/Translator';

type ScrollListFooterProps = {
  isEmpty: boolean;
  isListEnd: boolean;
  moreLoading: boolean;
  translator?: Translator;
  style?: StyleProp<ViewStyle>;
};

export function ScrollListFooter({
  isEmpty,
  isListEnd,
  moreLoading,
  translator,
  style,
}: ScrollListFooterProps) {
  const Colors = useThemeColor();
  const endText = isEmpty
    ? (translator?.('Base_NoData') ?? 'No data.')
    : (translator?.('Base_NoMoreItems') ?? 'No more items.');
  return (
    <View style={[styles.footer, style]}>
      {moreLoading && <ActivityIndicator size="large" color={Colors.text} />}
      {isListEnd && <Text>{endText}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', marginBottom: 7 },
});
