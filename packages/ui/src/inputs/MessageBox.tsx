import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { HtmlInput } from '../elements/HtmlInput';
import { Icon } from '../elements/Icon';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';

type MessageBoxProps = {
  value?: string | null;
  onChange?: (html: string) => void;
  placeholder?: string;
  disabled?: boolean;
  onSend?: () => void;
};

export const MessageBox = ({
  value,
  onChange,
  placeholder,
  disabled = false,
  onSend,
}: MessageBoxProps) => {
  const colors = useThemeColor();
  const commonStyles = getCommonStyles(colors);

  return (
    <View style={styles.row}>
      <View style={[commonStyles.filter, styles.editor]}>
        <HtmlInput defaultInput={value ?? ''} onChange={onChange} placeholder={placeholder} />
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Send"
        accessibilityState={{ disabled }}
        disabled={disabled}
        onPress={() => onSend?.()}
        style={[commonStyles.filter, styles.send]}
      >
        <Icon
          name="send-fill"
          size={24}
          color={disabled ? colors.secondaryColor.background : undefined}
        />
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-evenly', padding: 4 },
  editor: { flex: 1, marginRight: 8, overflow: 'hidden' },
  send: {
    width: '10%',
    minWidth: 44,
    height: 90,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
