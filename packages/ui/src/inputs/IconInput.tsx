import { type ComponentProps, Fragment, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Input } from '../elements/Input';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';
import { checkNullString } from '../utils/texts';

type IconInputProps = Omit<
  ComponentProps<typeof Input>,
  'style' | 'writingType' | 'onContentSizeChange'
> & {
  required?: boolean;
  leftIconsList?: ReactNode[];
  rightIconsList?: ReactNode[];
  style?: StyleProp<ViewStyle>;
};

export const IconInput = ({
  required = false,
  leftIconsList = [],
  rightIconsList = [],
  onSelection,
  onEndFocus,
  style,
  ...inputProps
}: IconInputProps) => {
  const colors = useThemeColor();
  const [isFocused, setIsFocused] = useState(false);
  const isError = required && checkNullString(inputProps.value);

  return (
    <View
      style={[
        styles.container,
        {
          backgroundColor: colors.backgroundColor,
          borderColor: colors.secondaryColor.background,
        },
        isFocused && getCommonStyles(colors, isError).inputFocused,
        style,
      ]}
    >
      {renderIcons(leftIconsList)}
      <Input
        {...inputProps}
        onSelection={() => {
          setIsFocused(true);
          onSelection?.();
        }}
        onEndFocus={() => {
          setIsFocused(false);
          onEndFocus?.();
        }}
        style={styles.input}
      />
      {renderIcons(rightIconsList)}
    </View>
  );
};

const renderIcons = (icons: ReactNode[]) =>
  icons.map((icon, index) => <Fragment key={index}>{icon}</Fragment>);

const styles = StyleSheet.create({
  container: {
    width: '90%',
    minHeight: 40,
    gap: 8,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    marginVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 7,
    borderWidth: 1,
  },
  input: { flex: 1, minWidth: 0 },
});
