import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLabels } from '../config/labels';
import { HtmlInput } from '../elements/HtmlInput';
import { Icon } from '../elements/Icon';
import { keepFocusProps } from '../platform/keepFocusProps';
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
  const { getLabel } = useLabels();
  const commonStyles = getCommonStyles(colors);

  return (
    <View style={styles.row}>
      <View style={[commonStyles.filter, styles.editor]}>
        <HtmlInput
          defaultInput={value ?? ''}
          onChange={onChange}
          placeholder={placeholder}
          readonly={isSending}
          showsToolsOnFocus
        />
      </View>
      {/* Without the focus the box gets lower, and the button would slip away from the press. */}
      <View {...keepFocusProps} style={styles.sendArea}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={getLabel('Send')}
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
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-evenly', padding: 4 },
  // The text that is being sent has no tools, and must not jump for it.
  editor: { flex: 1, minHeight: 90, marginRight: 8, overflow: 'hidden' },
  sendArea: { width: '10%', minWidth: 44 },
  send: {
    height: 90,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
