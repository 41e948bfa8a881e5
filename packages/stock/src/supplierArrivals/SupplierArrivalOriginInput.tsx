import { InputBarCodeCard, usePermitted, useTranslator } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import { MODEL } from '../models/MODEL';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';

type SupplierArrivalOriginInputProps = {
  /** Whose origin stands in the field at first. */
  trackingNumber?: TrackingNumberRecord | null;
  /** What has been entered so far, where the screen keeps it. */
  origin?: string | null;
  setOrigin: (origin: string | null) => void;
  readonly?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Where the pieces of a tracking number come from. */
export function SupplierArrivalOriginInput({
  trackingNumber,
  origin,
  setOrigin,
  readonly = false,
  style,
}: SupplierArrivalOriginInputProps) {
  const { t } = useTranslator();
  const { readonly: isNumberReadonly } = usePermitted({ modelName: MODEL.TrackingNumber });
  return (
    <InputBarCodeCard
      title={t('Stock_Origin')}
      defaultValue={trackingNumber?.origin}
      value={origin}
      onChange={(text) => setOrigin(text ?? null)}
      scanKeySearch="supplier-arrival_tracking-number-origin_input"
      readonly={readonly || isNumberReadonly}
      style={style}
    />
  );
}
