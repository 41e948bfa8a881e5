import {
  checkNullString,
  EntryScreen,
  getNewestRecord,
  InputBarCodeCard,
  SaveButton,
  type ScreenProps,
  useSelector,
  useTranslator,
} from '@yav/core';
import { QuantityCard } from '@yav/ui';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MoveHeader } from '../moveLines/MoveHeader';
import { useNewestMove } from '../moveLines/useNewestMove';
import { updateSupplierTrackingNumber } from '../trackingNumbers/trackingNumberSlice';
import { SupplierArrivalOriginInput } from './SupplierArrivalOriginInput';
import { SupplierArrivalProductName } from './SupplierArrivalProductName';
import { supplierArrivalKind } from './supplierArrivalKind';

/** Creates a tracking number for the pieces of a line, and gives it to the line. */
export function SupplierArrivalAddTrackingScreen({
  route: { params },
}: ScreenProps<'SupplierArrivalAddTrackingScreen'>) {
  const { t } = useTranslator();
  const { product } = params;
  const arrival = useNewestMove(supplierArrivalKind, params);
  const heldLine = useSelector((state) => state.supplierArrivalLine.supplierArrivalLine);
  const line = getNewestRecord(params.supplierArrivalLine, heldLine);
  const [trackingNumberSeq, setTrackingNumberSeq] = useState<string | null>(null);
  const [origin, setOrigin] = useState<string | null>(null);
  const [qty, setQty] = useState(0);
  const [isCounting, setIsCounting] = useState(false);

  return (
    <EntryScreen
      isFilled={qty > 0 || !checkNullString(trackingNumberSeq)}
      header={<MoveHeader move={arrival} line={line} />}
      buttons={
        // A button that came only once the quantity is left would miss the press that leaves it.
        (qty > 0 || isCounting) &&
        !checkNullString(trackingNumberSeq) && (
          <SaveButton
            title={t('Base_Create')}
            write={() =>
              updateSupplierTrackingNumber({
                product,
                trackingNumberSeq: trackingNumberSeq as string,
                qty,
                origin,
                stockMoveLineId: line.id,
                stockMoveLineVersion: line.version,
              })
            }
            leave={(navigation) =>
              navigation.navigate('SupplierArrivalLineDetailScreen', {
                supplierArrivalLineId: line.id,
                supplierArrival: arrival,
                productId: product.id,
              })
            }
          />
        )
      }
    >
      <SupplierArrivalProductName product={product} />
      <InputBarCodeCard
        title={t('Stock_TrackingSequence')}
        onChange={(text) => setTrackingNumberSeq(text ?? null)}
        scanKeySearch="supplier-arrival_tracking-number-sequence_input"
        isFocus
      />
      <SupplierArrivalOriginInput setOrigin={setOrigin} />
      <QuantityCard
        labelQty={t('Stock_TrackingQty')}
        defaultValue={qty}
        onValueChange={(counted) => {
          setQty(counted);
          setIsCounting(false);
        }}
        onTyping={() => setIsCounting(true)}
        editable
        isBigButton
        translator={t}
        style={styles.quantity}
      />
    </EntryScreen>
  );
}

const styles = StyleSheet.create({ quantity: { width: '90%', marginVertical: 4 } });
