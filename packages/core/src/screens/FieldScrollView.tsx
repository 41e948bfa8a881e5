import { KeyboardAvoidingScrollView } from '@yav/ui';
import { type ComponentProps, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenWorkContext } from '../store/SavedFields';
import { useAreFieldsTaken } from '../store/useAreFieldsTaken';

/** Scrolls the fields of a screen. While a save takes them along, they can't be changed. */
export function FieldScrollView({
  children,
  ...scroll
}: ComponentProps<typeof KeyboardAvoidingScrollView>) {
  const areTaken = useAreFieldsTaken(useContext(ScreenWorkContext));
  return (
    <KeyboardAvoidingScrollView {...scroll}>
      <View collapsable={false} style={areTaken && styles.taken}>
        {children}
      </View>
    </KeyboardAvoidingScrollView>
  );
}

const styles = StyleSheet.create({ taken: { pointerEvents: 'none' } });
