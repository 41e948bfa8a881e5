/*
 * Shows text at once in the plain colour and replaces it with coloured pieces when the highlighter
 * has answered. The text is cut into tokens, each with an optional kind that the theme turns into
 * a colour. Long lines scroll sideways instead of wrapping.
 */
import { Text } from '@yav/ui';
import { useEffect, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type CodeToken, highlightCode } from '../platform/highlightCode';
import { CodeHighlighterLanguage } from './CodeHighlighterLanguage';
import { CodeHighlighterTheme, type CodeTheme } from './CodeHighlighterTheme';
import { jsonPrettier } from './jsonPrettier';

type CodeHighlighterProps = {
  /** The text; for JSON, the value. */
  code: unknown;
  language?: string;
  theme?: CodeTheme;
  style?: StyleProp<ViewStyle>;
};

/** Source text with its words coloured, to read. */
export function CodeHighlighter({
  code,
  language = CodeHighlighterLanguage.PLAIN_TEXT,
  theme = CodeHighlighterTheme.LIGHT,
  style,
}: CodeHighlighterProps) {
  // Outside JSON, null and undefined become an empty text rather than the words "null" or
  // "undefined".
  const text = language === CodeHighlighterLanguage.JSON ? jsonPrettier(code) : String(code ?? '');
  const [tokens, setTokens] = useState<CodeToken[]>([]);

  useEffect(() => {
    let isCurrent = true;
    // Replaces the tokens of the former text, which would otherwise stay until the new ones
    // arrive, and remains if highlighting fails.
    setTokens([{ text }]);
    highlightCode(text, language)
      .then((coloured) => isCurrent && setTokens(coloured))
      .catch((failure) => console.warn('Code stays without colours:', failure));
    // An answer for a former text or language may come after the newer one, and must not overwrite
    // it.
    return () => {
      isCurrent = false;
    };
  }, [text, language]);

  return (
    <ScrollView horizontal style={[{ backgroundColor: theme.background }, style]}>
      <Text textColor={theme.plain} fontSize={13} selectable style={styles.code}>
        {tokens.map(({ text: piece, kind }, index) => (
          <Text
            key={index}
            fontSize={13}
            textColor={(kind && theme.kinds[kind]) || theme.plain}
            style={styles.font}
          >
            {piece}
          </Text>
        ))}
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  code: { fontFamily: 'monospace', padding: 12 },
  font: { fontFamily: 'monospace' },
});
