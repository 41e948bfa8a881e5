import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';

type FieldFrameProps = {
  /** null: no title line. */
  title: string | null;
  isError?: boolean;
  isFocused?: boolean;
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The title and the bordered box that every form field is drawn in. */
export const FieldFrame = ({
  title,
  isError = false,
  isFocused = false,
  style,
  boxStyle,
  children,
}: FieldFrameProps) => {
  const colors = useThemeColor();
  const commonStyles = getCommonStyles(colors, isError);

  return (
    <View style={[styles.container, style]}>
      {title == null ? null : <Text style={styles.title}>{title}</Text>}
      <View
        style={[
          commonStyles.filter,
          styles.box,
          { borderColor: (isError ? colors.errorColor : colors.secondaryColor).background },
          isFocused && commonStyles.inputFocused,
          boxStyle,
        ]}
      >
        {children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center', marginVertical: 4 },
  title: { marginLeft: 8, marginBottom: 4 },
  box: { width: '100%', borderWidth: 1 },
});
