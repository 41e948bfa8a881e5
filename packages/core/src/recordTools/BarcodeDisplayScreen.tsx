import { Screen } from '@yav/ui';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { MetaFile } from '../files/MetaFile';
import { YAVImage } from '../files/YAVImage';
import type { ScreenProps } from '../screens/ScreenParams';
import { fetchModel } from './fetchModel';

/** A record's barcode, large enough to be scanned from the phone. */
export function BarcodeDisplayScreen({ route }: ScreenProps<'BarcodeDisplayScreen'>) {
  const { model, modelId, barcodeFieldname } = route.params;
  const { width } = useWindowDimensions();
  const [barcode, setBarcode] = useState<MetaFile | null>(null);
  const size = width * 0.8;

  useEffect(() => {
    let isCurrent = true;
    setBarcode(null);
    fetchModel({ model, modelId }).then(
      (record) => {
        if (isCurrent) setBarcode(record?.[barcodeFieldname] ?? null);
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [model, modelId, barcodeFieldname]);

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
