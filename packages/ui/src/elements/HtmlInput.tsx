/*
 * Wraps an HTML editor, with its title and toolbar, as a React field. What goes into the editor is
 * sent through its handle, and what comes back arrives as events in `handleEvent`. Content and
 * options wait for the `ready` event: it sets `isReady`, which lets their effects send and the
 * toolbar appear. The content effect and the change handler share `shownHtml`, so that a text the
 * caller merely passes back isn't loaded again.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import {
  Keyboard,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { closeKeyboard, followKeyboard } from '../config/closeKeyboard';
import type { EditorAction, EditorEvent, HtmlEditorHandle } from '../platform/editorPage';
import { HtmlEditor } from '../platform/HtmlEditor';
import { usePlaceholderColor } from '../theme/usePlaceholderColor';
import { useThemeColor } from '../theme/useThemeColor';
import { sanitizeHtml } from '../utils/html';
import { HtmlToolbar } from './HtmlToolbar';
import { Text } from './Text';

type HtmlInputProps = {
  defaultInput?: string | null;
  onChange?: (html: string) => void;
  readonly?: boolean;
  /** The toolbar takes room only while the user writes. */
  showsToolsOnFocus?: boolean;
  title?: string;
  /**
   * Also serves as the editor's label when there is no `title`.
   */
  placeholder?: string;
  onHeightChange?: (height: number) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  editorBackgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  styleToolbar?: StyleProp<ViewStyle>;
};

/**
 * Used until the editor reports its first height.
 */
const START_HEIGHT = 40;

/** Brings texts from outside into the editor, but never under the fingers of who writes in it. */
function useEditorContent(defaultInput: string, isReady: boolean, isFocused: boolean) {
  const editor = useRef<HtmlEditorHandle>(null);
  /** What the editor shows, as far as it was set or reported. */
  const shownHtml = useRef('');
  /** The last input that was shown, or that the editor itself had reported. */
  const lastInput = useRef<string>(undefined);

  useEffect(() => {
    if (!isReady || defaultInput === lastInput.current) {
      return;
    }
    // The caller usually hands back what the editor reported: nothing to do then.
    const isShown = defaultInput === shownHtml.current;
    // A text that arrives while the user writes is put off, not dropped: `lastInput` stays as it
    // was, and because `isFocused` is a dependency, the effect runs again on blur and loads the
    // text then, if it is still the current input.
    if (!isShown && isFocused && defaultInput !== '') {
      return;
    }
    // Noted even when nothing has to be sent. If the user writes on from "a" to "ab" while the
    // caller still holds "a", the run on blur must not put "a" back.
    lastInput.current = defaultInput;
    if (isShown) {
      return;
    }
    // Holds the input as it was given, not the sanitized text that is sent, because the comparison
    // above is with the caller's string.
    shownHtml.current = defaultInput;
    editor.current?.send({ type: 'content', html: sanitizeHtml(defaultInput) });
    if (defaultInput === '' && Keyboard.isVisible()) {
      closeKeyboard();
    }
  }, [defaultInput, isReady, isFocused]);

  return { editor, shownHtml };
}

export function HtmlInput({
  defaultInput,
  onChange,
  readonly = false,
  showsToolsOnFocus = false,
  title,
  placeholder = '',
  onHeightChange,
  onFocus,
  onBlur,
  editorBackgroundColor,
  style,
  containerStyle,
  styleToolbar,
}: HtmlInputProps) {
  const Colors = useThemeColor();
  const placeholderColor = usePlaceholderColor();
  const [isReady, setIsReady] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const [height, setHeight] = useState(START_HEIGHT);
  const [activeActions, setActiveActions] = useState<EditorAction[]>([]);
  const { editor, shownHtml } = useEditorContent(defaultInput ?? '', isReady, isFocused);

  // Remembered so that the effect below sends the options only when one of them changes, not after
  // each render that an event causes.
  const options = useMemo(
    () => ({
      textColor: Colors.text,
      backgroundColor: editorBackgroundColor ?? Colors.backgroundColor,
      placeholder,
      placeholderColor,
      label: title ?? placeholder,
      readonly,
    }),
    [Colors, editorBackgroundColor, placeholder, placeholderColor, readonly, title],
  );
  useEffect(() => {
    if (isReady) {
      editor.current?.send({ type: 'options', options });
    }
  }, [editor, isReady, options]);

  // Follows the keyboard only while the editor has the focus. What `followKeyboard` returns
  // becomes the effect's cleanup, which runs on blur and on unmounting.
  useEffect(
    () => (isFocused ? followKeyboard(() => editor.current?.send({ type: 'blur' })) : undefined),
    [editor, isFocused],
  );

  const handleEvent = (event: EditorEvent) => {
    switch (event.type) {
      case 'ready':
        setIsReady(true);
        break;
      case 'focus':
        setIsFocused(true);
        onFocus?.();
        break;
      case 'blur':
        setIsFocused(false);
        onBlur?.();
        break;
      case 'change':
        // Has to be noted before the caller passes this text back as `defaultInput`; otherwise the
        // content effect would take it for a new one.
        shownHtml.current = event.html;
        onChange?.(event.html);
        break;
      case 'height':
        setHeight(event.height);
        onHeightChange?.(event.height);
        break;
      case 'active':
        setActiveActions(event.actions);
        break;
    }
  };

  return (
    <ScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="always"
      style={styles.area}
      contentContainerStyle={containerStyle}
    >
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="always"
        style={[styles.area, style]}
      >
        {title != null && <Text>{title}</Text>}
        <View style={readonly && styles.inert}>
          <HtmlEditor ref={editor} height={height} onEvent={handleEvent} />
        </View>
      </ScrollView>
      {!readonly && isReady && (
        <HtmlToolbar
          isHidden={showsToolsOnFocus && !isFocused}
          activeActions={activeActions}
          onAction={(action, value) => editor.current?.send({ type: 'run', action, value })}
          style={styleToolbar}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 0 },
  // Touches on a text that can't be edited belong to the card around it.
  inert: { pointerEvents: 'none' },
});
