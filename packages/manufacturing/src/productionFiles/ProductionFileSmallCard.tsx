/*
 * Shows a work instruction as a compact row, with the picture beside its read-only HTML
 * description.
 */
import { YAVImage } from '@yav/core';
import { HtmlInput, useThemeColor } from '@yav/ui';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ProductionFileRecord } from './productionFileSlice';

export function ProductionFileSmallCard({
  image,
  description,
}: Pick<ProductionFileRecord, 'image' | 'description'>) {
  const { width, height } = useWindowDimensions();
  const { screenBackgroundColor } = useThemeColor();
  // The picture takes 0.25 of the width and the text 0.7, which leaves 0.05 free around the
  // centred row. In a window of 1000 by 800 that is 250 and 700, with the text at most 96 high.
  const size = width * 0.25;
  return (
    <View style={styles.row}>
      <YAVImage
        metaFile={image}
        imageSize={{ width: size, height: size }}
        defaultIconSize={size}
        resizeMode="contain"
        enableImageViewer
      />
      <View style={{ width: width * 0.7 }}>
        <HtmlInput
          readonly
          defaultInput={description}
          editorBackgroundColor={screenBackgroundColor}
          style={{ maxHeight: height * 0.12 }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginBottom: 8 },
});
