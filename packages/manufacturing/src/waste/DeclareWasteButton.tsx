import {
  useBlockedApp,
  useDispatch,
  usePermitted,
  useSaveAndLeave,
  useStoredList,
  useTranslator,
} from '@yav/core';
import { Alert, Button, Text } from '@yav/ui';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MODEL } from '../models/MODEL';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { declareWasteProductsOfManufOrder, wasteProductReducer } from './wasteProductSlice';

type DeclareWasteButtonProps = {
  order: ManufOrderRecord;
  isOffered: boolean;
  /** Called as soon as the declaration goes out: nobody knows yet what will become of it. */
  onDeclare: () => void;
};

/** Has the server take the waste of an order out of the stock, once and for all. */
export function DeclareWasteButton({ order, isOffered, onDeclare }: DeclareWasteButtonProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { readonly } = usePermitted({ modelName: MODEL.ManufOrder });
  const { isLoading } = useStoredList(wasteProductReducer.places.wasteProductList, order.id);
  const [isAsking, setIsAsking] = useState(false);
  const [isDeclaring, setIsDeclaring] = useState(false);
  useBlockedApp(isDeclaring);
  const { save: declare, isSaving } = useSaveAndLeave(async () => {
    const { id: manufOrderId, version: manufOrderVersion } = order;
    setIsAsking(false);
    setIsDeclaring(true);
    onDeclare();
    const completed = await dispatch(
      declareWasteProductsOfManufOrder({ manufOrderId, manufOrderVersion }),
    );
    setIsDeclaring(false);
    return completed;
  });
  if (readonly || !isOffered) return null;

  return (
    <>
      <Button
        title={t('Base_Declare')}
        disabled={isLoading || isSaving}
        onPress={() => setIsAsking(true)}
      />
      <Alert
        visible={isAsking}
        title={t('Manufacturing_WasteDeclaration')}
        cancelButtonConfig={{ onPress: () => setIsAsking(false) }}
        confirmButtonConfig={{
          title: t('Base_Confirm'),
          width: 130,
          disabled: isSaving,
          onPress: () => declare(),
        }}
        translator={t}
      >
        <Text style={styles.question}>{t('Manufacturing_ConfirmWasteDeclaration')}</Text>
      </Alert>
    </>
  );
}

const styles = StyleSheet.create({ question: { textAlign: 'center' } });
