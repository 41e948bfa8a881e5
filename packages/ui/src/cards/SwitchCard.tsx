/*
 * Draws a title and a switch in one bordered row, where pressing either asks for the other value.
 * The row keeps no state: the value comes in by prop and goes out through the callback, so the
 * parent has to store it and pass it back for the switch to move.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Switch } from '../elements/Switch';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';

/**
 * Despite its name, defaultValue is the current value on every render. A press on the title while
 * it is true calls onToggle with false; when readonly, the title gets no press handler at all.
 */
type SwitchCardProps = {
  title?: string;
  defaultValue?: boolean;
  readonly?: boolean;
  onToggle?: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

export const SwitchCard = ({
  title,
  defaultValue = false,
  readonly = false,
  onToggle = () => {},
  style,
}: SwitchCardProps) => {
  const colors = useThemeColor();
  const commonStyles = getCommonStyles(colors);

  return (
    <View
      style={[
        commonStyles.filter,
        commonStyles.filterAlign,
        styles.container,
        { borderColor: colors.secondaryColor.background },
        style,
      ]}
    >
      <Text
        numberOfLines={2}
        suppressHighlighting
        onPress={readonly ? undefined : () => onToggle(!defaultValue)}
        style={styles.title}
      >
        {title}
      </Text>
      <Switch
        accessibilityLabel={title}
        isEnabled={defaultValue}
        handleToggle={onToggle}
        readonly={readonly}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    width: '90%',
    minHeight: 40,
    alignSelf: 'center',
    marginVertical: 4,
    paddingHorizontal: 8,
    columnGap: 8,
    borderWidth: 1,
  },
  title: { flex: 1 },
});
