import { useSaveOnce, useTranslator } from '@yav/core';
import { Button, WarningCard } from '@yav/ui';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import { TrackingNumberSearchBar } from '../trackingNumbers/TrackingNumberSearchBar';

type ProductTrackingNumberSelectProps = {
  /** Whose tracking numbers are offered. */
  product?: { id: number } | null;
  visible: boolean;
  trackingScanKey: string;
  /** May give the promise of its write: until that ends, the button doesn't call it again. */
  onAddTrackingNumber: (trackingNumber: TrackingNumberRecord) => unknown;
  style?: StyleProp<ViewStyle>;
};

type Pick = { productId: number; trackingNumber: TrackingNumberRecord | null };

/** Asks for the tracking number that the line of a tracked product lacks. */
export function ProductTrackingNumberSelect({
  product,
  visible,
  trackingScanKey,
  onAddTrackingNumber,
  style,
}: ProductTrackingNumberSelectProps) {
  const { t } = useTranslator();
  const [pick, setPick] = useState<Pick | null>(null);
  const { save, isSaving } = useSaveOnce(onAddTrackingNumber);

  if (!visible || !product) return null;
  // The screen may have gone on to the line of another product.
  const trackingNumber = pick?.productId === product.id ? pick.trackingNumber : null;

  return (
    <View style={[styles.container, style]}>
      <TrackingNumberSearchBar
        product={product}
        scanKey={trackingScanKey}
        isFocus
        required
        defaultValue={trackingNumber}
        onChange={(picked) => setPick({ productId: product.id, trackingNumber: picked })}
      />
      <WarningCard errorMessage={t('Stock_NoTrackingNumberConfigured')} />
      {trackingNumber != null && (
        <Button
          title={t('Base_Add')}
          width="50%"
          disabled={isSaving}
          onPress={() => save(trackingNumber)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', alignItems: 'center', justifyContent: 'center' },
});
