import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { EditorAction } from '../platform/editorPage';
import { keepFocusProps } from '../platform/keepFocusProps';
import { useThemeColor } from '../theme/useThemeColor';
import { isSafeUrl } from '../utils/html';
import { Icon } from './Icon';
import { Input } from './Input';

const tools: { action: EditorAction; iconName: string; label: string }[] = [
  { action: 'bold', iconName: 'type-bold', label: 'Bold' },
  { action: 'italic', iconName: 'type-italic', label: 'Italic' },
  { action: 'insertUnorderedList', iconName: 'list-ul', label: 'Bulleted list' },
  { action: 'insertOrderedList', iconName: 'list-ol', label: 'Numbered list' },
  { action: 'createLink', iconName: 'link-45deg', label: 'Link' },
  { action: 'strikeThrough', iconName: 'type-strikethrough', label: 'Strikethrough' },
  { action: 'underline', iconName: 'type-underline', label: 'Underline' },
  { action: 'checkList', iconName: 'ui-checks', label: 'Check list' },
  { action: 'undo', iconName: 'arrow-counterclockwise', label: 'Undo' },
  { action: 'redo', iconName: 'arrow-clockwise', label: 'Redo' },
];

export type HtmlToolbarProps = {
  activeActions: EditorAction[];
  onAction: (action: EditorAction, value?: string) => void;
  style?: StyleProp<ViewStyle>;
};

function LinkInput({ onSubmit }: { onSubmit: (address: string | null) => void }) {
  const Colors = useThemeColor();
  const [address, setAddress] = useState<string | null>(null);
  return (
    <View style={styles.linkRow}>
      <Input
        isFocus
        value={address}
        onChange={setAddress}
        placeholder="https://"
        keyboardType="url"
        style={styles.linkInput}
      />
      <Icon
        name="check-lg"
        size={22}
        color={Colors.text}
        touchable
        onPress={() => onSubmit(address)}
        style={styles.tool}
      />
    </View>
  );
}

export function HtmlToolbar({ activeActions, onAction, style }: HtmlToolbarProps) {
  const Colors = useThemeColor();
  const [isLinkOpen, setIsLinkOpen] = useState(false);

  const handlePress = (action: EditorAction) => {
    if (action === 'createLink') {
      setIsLinkOpen((isOpen) => !isOpen);
    } else {
      onAction(action);
    }
  };

  const handleLink = (address: string | null) => {
    setIsLinkOpen(false);
    if (address != null) {
      const text = address.trim();
      const url = /^[a-z][a-z\d+.-]*:/i.test(text) ? text : `https://${text}`;
      if (isSafeUrl(url)) {
        onAction('createLink', url);
      }
    }
  };

  return (
    <View style={[{ backgroundColor: Colors.backgroundColor }, style]}>
      {isLinkOpen && <LinkInput onSubmit={handleLink} />}
      <View {...keepFocusProps}>
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="always"
          showsHorizontalScrollIndicator={false}
        >
          {tools.map(({ action, iconName, label }) => (
            <Icon
              key={action}
              name={iconName}
              size={20}
              color={activeActions.includes(action) ? Colors.primaryColor.background : Colors.text}
              touchable
              onPress={() => handlePress(action)}
              accessibilityLabel={label}
              style={styles.tool}
            />
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tool: { width: 44, height: 44 },
  linkRow: { flexDirection: 'row', alignItems: 'center' },
  linkInput: { flex: 1, minHeight: 44, paddingHorizontal: 12 },
});
