import { HtmlInput, Icon, Text } from '@yav/ui';
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { MetaFile } from '../files/MetaFile';
import { useNavigation } from '../screens/useNavigation';
import { useTranslator } from '../translations/useTranslator';
import { checkNullString, isHtml, readEntities } from '../values/texts';
import { FoldingCard } from './FoldingCard';
import type { MailFlags } from './MailMessage';
import { MailMessageReadIcon } from './MailMessageReadIcon';
import { MailMessageTitle } from './MailMessageTitle';

const LINE_HEIGHT = 20;
const FOLDED_TEXT_HEIGHT = 5 * LINE_HEIGHT;
// Six lines of the editor.
const FOLDED_HTML_HEIGHT = 142;

type MailMessageCommentCardProps = {
  relatedModel: string;
  relatedId: number;
  subject?: string | null;
  files?: MetaFile[] | null;
  /** Text or HTML. */
  value?: string | null;
  flags?: MailFlags | null;
  style?: ViewStyle;
};

export function MailMessageCommentCard({
  relatedModel,
  relatedId,
  subject,
  files,
  value,
  flags,
  style,
}: MailMessageCommentCardProps) {
  const { t } = useTranslator();
  const navigation = useNavigation();
  const [isFolded, setIsFolded] = useState(true);
  const [height, setHeight] = useState(0);
  const isRichText = isHtml(value) === true;
  const foldedHeight = isRichText ? FOLDED_HTML_HEIGHT : FOLDED_TEXT_HEIGHT;

  return (
    <View style={[styles.row, style]}>
      <FoldingCard
        header={
          <>
            <MailMessageTitle
              iconName="chat-fill"
              title={checkNullString(subject) ? t('Base_Comment') : subject}
            />
            {flags && (
              <MailMessageReadIcon
                mailMessageFlag={flags}
                model={relatedModel}
                modelId={relatedId}
              />
            )}
          </>
        }
        isLong={height > foldedHeight}
        isFolded={isFolded}
        onToggle={() => setIsFolded(!isFolded)}
      >
        <View style={[styles.body, isFolded && { maxHeight: foldedHeight }]}>
          {isRichText ? (
            <HtmlInput readonly defaultInput={value} onHeightChange={setHeight} />
          ) : (
            // What is measured is the whole text, also while only its first lines are seen.
            <View
              onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
              style={styles.whole}
            >
              <Text fontSize={14} style={styles.text}>
                {readEntities(value)}
              </Text>
            </View>
          )}
        </View>
      </FoldingCard>
      {files != null && files.length > 0 && (
        <Icon
          name="paperclip"
          size={20}
          touchable
          onPress={() => navigation.navigate('AttachedFilesScreen', { files })}
          accessibilityLabel={t('Base_AttachedFiles')}
          style={styles.files}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  body: { overflow: 'hidden' },
  whole: { flexShrink: 0 },
  text: { lineHeight: LINE_HEIGHT, textAlign: 'justify' },
  files: { width: 36, minHeight: 44 },
});
