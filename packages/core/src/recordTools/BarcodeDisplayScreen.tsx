/*
 * Fetches one record by model and id, takes the image file out of the field named in the route,
 * and shows it centred on white. A missing record gives undefined instead of a failure.
 */
import { Screen } from '@yav/ui';
import { useCallback } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { MetaFile } from '../files/MetaFile';
import { YAVImage } from '../files/YAVImage';
import type { ScreenProps } from '../screens/ScreenParams';
import { useAnswer } from '../server/useAnswer';
import { fetchModel } from './fetchModel';

/** A record's barcode, large enough to be scanned from the phone. */
export function BarcodeDisplayScreen({ route }: ScreenProps<'BarcodeDisplayScreen'>) {
  const { model, modelId, barcodeFieldname } = route.params;
  const { width } = useWindowDimensions();
  // Four fifths of the window's width, 320 in a window of 400; the hook follows a rotation.
  const size = width * 0.8;

  // Keeps its identity until the record or the field changes, so a new render alone does not hand
  // useAnswer another function.
  const fetchBarcode = useCallback(
    async (): Promise<MetaFile | undefined> =>
      (await fetchModel({ model, modelId }))?.[barcodeFieldname],
    [model, modelId, barcodeFieldname],
  );
  const { answer: barcode } = useAnswer(fetchBarcode);

  return (
    <Screen removeSpaceOnTop style={styles.paper}>
      <View style={styles.center}>
        <YAVImage
          metaFile={barcode}
          imageSize={{ width: size, height: size }}
          resizeMode="contain"
          defaultIconSize={size}
          enableImageViewer
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Scanners read dark bars on white, whatever the theme.
  paper: { backgroundColor: '#ffffff' },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
