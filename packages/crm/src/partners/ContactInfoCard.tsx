import { checkNullString, clipboardProvider } from '@yav/core';
import { Icon, LabelText, Text, useThemeColor } from '@yav/ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type ContactInfoCardProps = {
  headerIconName?: string;
  title?: string;
  /** Without it nothing is shown. */
  data?: string | null;
  rightIconName: string;
  rightIconAction?: () => void;
  border?: boolean;
  styleBorder?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** One way to reach somebody: to be read, used and copied. */
export function ContactInfoCard({
  headerIconName,
  title,
  data,
  rightIconName,
  rightIconAction,
  border = false,
  styleBorder,
  style,
}: ContactInfoCardProps) {
  const { secondaryColor } = useThemeColor();
  if (checkNullString(data)) return <View style={style} />;

  return (
    <View style={style}>
      <LabelText iconName={headerIconName} title={title} size={15} />
      <View style={styles.row}>
        <Text fontSize={14} style={styles.data}>
          {data}
        </Text>
        <Icon
          name={rightIconName}
          accessibilityLabel={title}
          size={20}
          touchable
          onPress={rightIconAction}
        />
        <Icon
          name="copy"
          size={20}
          touchable
          onPress={() => clipboardProvider.copyToClipboard(String(data))}
        />
      </View>
      {border && (
        <View style={[styles.border, { borderColor: secondaryColor.background }, styleBorder]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24, minHeight: 44, paddingRight: 8 },
  data: { flex: 1 },
  border: { borderBottomWidth: 1.5, marginBottom: 8 },
});
