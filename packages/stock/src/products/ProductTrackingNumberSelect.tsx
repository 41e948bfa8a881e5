import { useTranslator } from '@yav/core';
import { Button, WarningCard } from '@yav/ui';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import { TrackingNumberSearchBar } from '../trackingNumbers/TrackingNumberSearchBar';

type ProductTrackingNumberSelectProps = {
  /** Whose tracking numbers are offered; needed while visible. */
  product?: { id: number } | null;
  visible: boolean;
  trackingScanKey: string;
  onAddTrackingNumber: (trackingNumber: TrackingNumberRecord) => void;
  style?: StyleProp<ViewStyle>;
};

/** Asks for the tracking number that a line of a tracked product still lacks. */
export function ProductTrackingNumberSelect({
  product,
  visible,
  trackingScanKey,
  onAddTrackingNumber,
  style,
}: ProductTrackingNumberSelectProps) {
  const { t } = useTranslator();
  const [trackingNumber, setTrackingNumber] = useState<TrackingNumberRecord | null>(null);

  if (!visible || !product) return null;
  return (
    <View style={[styles.container, style]}>
      <TrackingNumberSearchBar
        product={product}
        scanKey={trackingScanKey}
        isFocus
        required
        showDetailsPopup
        defaultValue={trackingNumber}
        onChange={setTrackingNumber}
      />
      <WarningCard errorMessage={t('Stock_NoTrackingNumberConfigured')} />
      {trackingNumber && (
        <Button
          title={t('Base_Add')}
          width="50%"
          onPress={() => onAddTrackingNumber(trackingNumber)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Above the cards that follow: the search's results lie over them.
  container: { width: '100%', alignItems: 'center', justifyContent: 'center', zIndex: 40 },
});
