/*
 * Stacks the picture of a work instruction above its description, both sized by the window's
 * width. The description is HTML, so it is shown in a read-only editor, which takes the screen's
 * background colour to blend in.
 */
import { useTranslator, YAVImage } from '@yav/core';
import { HtmlInput, Text, useThemeColor } from '@yav/ui';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ProductionFileRecord } from './productionFileSlice';

/** A work instruction to be read from a step away. A tap opens its picture in a viewer. */
export function ProductionFileLargeCard({
  image,
  description,
}: Pick<ProductionFileRecord, 'image' | 'description'>) {
  const { t } = useTranslator();
  const { width } = useWindowDimensions();
  const { screenBackgroundColor } = useThemeColor();
  // Side of the square picture and also the greatest height of the text. In a window 1000 wide
  // both are 400, so a long description can't push the next file far away.
  const size = width * 0.4;
  return (
    <View style={styles.file}>
      <YAVImage
        metaFile={image}
        imageSize={{ width: size, height: size }}
        defaultIconSize={size}
        resizeMode="contain"
        enableImageViewer
      />
      <View style={styles.text}>
        <Text writingType="title">{t('Base_Description').toUpperCase()}</Text>
        <HtmlInput
          readonly
          defaultInput={description}
          editorBackgroundColor={screenBackgroundColor}
          style={{ maxHeight: size }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  file: { width: '90%', alignSelf: 'center', alignItems: 'center', gap: 8, marginBottom: 24 },
  text: { width: '100%' },
});
