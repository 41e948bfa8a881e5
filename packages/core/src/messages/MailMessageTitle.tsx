import { LabelText, useThemeColor } from '@yav/ui';
import { StyleSheet } from 'react-native';

export function MailMessageTitle({ iconName, title }: { iconName: string; title?: string | null }) {
  const { primaryColor } = useThemeColor();
  return (
    <LabelText
      iconName={iconName}
      size={18}
      color={primaryColor.background}
      title={title}
      textSize={16}
      textStyle={{ color: primaryColor.background }}
      style={styles.title}
    />
  );
}

const styles = StyleSheet.create({ title: { flexShrink: 1 } });
