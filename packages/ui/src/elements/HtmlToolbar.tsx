/*
 * Draws the row of editing buttons and turns presses into `onAction` calls. The link button first
 * opens a row for an address, while the other buttons report their action straight away.
 * `handleLink` completes and checks the address before it goes out with `createLink`. The
 * toolbar's own state is only whether that row is open; which buttons are highlighted comes from
 * the caller.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Label, useLabels } from '../config/labels';
import type { EditorAction } from '../platform/editorPage';
import { keepFocusProps } from '../platform/keepFocusProps';
import { useThemeColor } from '../theme/useThemeColor';
import { isSafeUrl } from '../utils/html';
import { Icon } from './Icon';
import { Input } from './Input';

/**
 * The order here is the order on the screen. `action` is also the React key, so no action may
 * appear twice.
 */
const tools: { action: EditorAction; iconName: string; label: Label }[] = [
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

type HtmlToolbarProps = {
  isHidden: boolean;
  activeActions: EditorAction[];
  /**
   * `value` comes only with `createLink`, as the complete address.
   */
  onAction: (action: EditorAction, value?: string) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Keeps the address while it is being typed. The row is mounted only while it is open, so each
 * opening starts with a fresh address.
 */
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
        style={styles.linkButton}
      />
    </View>
  );
}

export function HtmlToolbar({ isHidden, activeActions, onAction, style }: HtmlToolbarProps) {
  const Colors = useThemeColor();
  const { getLabel } = useLabels();
  // While true, it overrides `isHidden`: moving to the address field takes the focus from the
  // editor, and hiding the toolbar then would remove the field just being written in.
  const [isLinkOpen, setIsLinkOpen] = useState(false);

  const handlePress = (action: EditorAction) => {
    if (action === 'createLink') {
      // A second press closes the row again without making a link.
      setIsLinkOpen((isOpen) => !isOpen);
    } else {
      onAction(action);
    }
  };

  const handleLink = (address: string | null) => {
    // Closes in each case, also when the address is null or `isSafeUrl` turns it down; then
    // nothing is reported.
    setIsLinkOpen(false);
    if (address != null) {
      const text = address.trim();
      const url = /^[a-z][a-z\d+.-]*:/i.test(text) ? text : `https://${text}`;
      if (isSafeUrl(url)) {
        onAction('createLink', url);
      }
    }
  };

  // The address of a link is written outside the editor.
  if (isHidden && !isLinkOpen) {
    return null;
  }
  return (
    <View style={[{ backgroundColor: Colors.backgroundColor }, style]}>
      {isLinkOpen && <LinkInput onSubmit={handleLink} />}
      <View {...keepFocusProps} style={styles.tools}>
        {tools.map(({ action, iconName, label }) => (
          <Pressable
            key={action}
            accessibilityRole="button"
            accessibilityLabel={getLabel(label)}
            onPress={() => handlePress(action)}
            style={styles.tool}
          >
            <Icon
              name={iconName}
              size={20}
              color={activeActions.includes(action) ? Colors.primaryColor.background : Colors.text}
            />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * The buttons share the width equally, up to 44 each: in a box 300 wide, each of the ten gets 30.
 */
const styles = StyleSheet.create({
  // All ten stay in sight, however narrow the box.
  tools: { flexDirection: 'row' },
  tool: { flex: 1, maxWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  linkButton: { width: 44, height: 44 },
  linkRow: { flexDirection: 'row', alignItems: 'center' },
  linkInput: { flex: 1, minHeight: 44, paddingHorizontal: 12 },
});
