/*
 * Draws what stands below the rows of a list. It tries three outcomes in a fixed order: a failed
 * load with a button to try again, a reason why the list is empty, and last a plain footer that
 * can hold a spinner, a closing text, both or neither. The first match returns, so a failure hides
 * the other two. What is shown depends on the props and the theme alone.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '../buttons/Button';
import { Text } from '../elements/Text';
import { Label } from '../feedback/Label';
import { useThemeColor } from '../theme/useThemeColor';
import type { Translator } from '../utils/texts';

export type ScrollListFooterProps = {
  isEmpty: boolean;
  isListEnd: boolean;
  moreLoading: boolean;
  /** What a list without rows means, where that has a reason worth telling. */
  emptyText?: string;
  /** Given when the last load failed: nothing is known then of an end. */
  onRetry?: () => void;
  translator?: Translator;
  style?: StyleProp<ViewStyle>;
};

export function ScrollListFooter({
  isEmpty,
  isListEnd,
  moreLoading,
  emptyText,
  onRetry,
  translator,
  style,
}: ScrollListFooterProps) {
  const Colors = useThemeColor();
  const endText = isEmpty
    ? (translator?.('Base_NoData') ?? 'No data.')
    : (translator?.('Base_NoMoreItems') ?? 'No more items.');
  if (onRetry) {
    return (
      <View style={[styles.footer, style]}>
        <Text>{translator?.('Base_LoadFailed') ?? 'This could not be loaded.'}</Text>
        <Button
          title={translator?.('Base_TryAgain') ?? 'Try again'}
          iconName="arrow-clockwise"
          width={200}
          onPress={onRetry}
        />
      </View>
    );
  }
  // An empty list whose end isn't reached falls through to the plain footer, so the reason doesn't
  // appear while rows may still come.
  if (isEmpty && isListEnd && emptyText) {
    return <Label type="info" message={emptyText} style={styles.reason} />;
  }
  return (
    <View style={[styles.footer, style]}>
      {moreLoading && <ActivityIndicator size="large" color={Colors.text} />}
      {isListEnd && <Text>{endText}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', marginVertical: 8 },
  reason: { width: '90%', alignSelf: 'center' },
});
