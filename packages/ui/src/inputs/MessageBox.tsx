import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { HtmlInput } from '../elements/HtmlInput';
import { Icon } from '../elements/Icon';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';

type MessageBoxProps = {
  value?: string | null;
  onChange?: (html: string) => void;
  placeholder?: string;
  /** Keeps the text from being sent. */
  disabled?: boolean;
  /** Keeps the text as it is: it is under way. */
  isSending?: boolean;
  onSend?: () => void;
};

export const MessageBox = ({
  value,
  onChange,
  placeholder,
  disabled = false,
  isSending = false,
  onSend,
}: MessageBoxProps) => {
  const isBlocked = disabled || isSending;
  const colors = useThemeColor();
  const commonStyles = getCommonStyles(colors);

  return (
    <View style={styles.row}>
      <View style={[commonStyles.filter, styles.editor]}>
        <HtmlInput
          defaultInput={value ?? ''}
          onChange={onChange}
          placeholder={placeholder}
          readonly={isSending}
        />
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Send"
        accessibilityState={{ disabled: isBlocked }}
        disabled={isBlocked}
        onPress={() => onSend?.()}
        style={[commonStyles.filter, styles.send]}
      >
        <Icon
          name="send-fill"
          size={24}
          color={isBlocked ? colors.secondaryColor.background : undefined}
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
