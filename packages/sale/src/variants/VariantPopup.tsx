import { FailedRead, useDispatch, useSaveOnce, useTranslator } from '@yav/core';
import { Alert, Label, useFollowingState } from '@yav/ui';
import { useState } from 'react';
import { fetchMatchingProduct } from '../products/productSlice';
import type { SaleProductRecord, VariantSelection } from '../products/SaleProductRecord';
import { useVariantValues } from './useVariantValues';
import { VariantSlots } from './VariantSlots';

type VariantPopupProps = {
  visible?: boolean;
  /** One with variants, or one of them. */
  parentProduct: SaleProductRecord;
  /** The variant chosen so far. */
  variantProduct?: { id: number } | null;
  handleClose: () => void;
  /** Gets the id of the variant that has the chosen values. */
  handleConfirm: (productId: number) => unknown;
};

/** Asks for a variant of a product: a value for each of its attributes. */
export function VariantPopup({
  visible = false,
  parentProduct,
  variantProduct,
  handleClose,
  handleConfirm,
}: VariantPopupProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const variantId = variantProduct?.id;
  const { values, isAsking, hasFailed, askAgain } = useVariantValues(
    visible ? variantId : undefined,
  );
  // What the user chooses wins over values that arrive later.
  const [chosen, setChosen] = useFollowingState<VariantSelection>([variantId], () => ({}));
  const [hasNoMatch, setHasNoMatch] = useState(false);
  const selection = { ...values, ...chosen };

  const { save: confirm, isSaving } = useSaveOnce(
    () =>
      dispatch(
        fetchMatchingProduct({
          selectedVariants: selection,
          parentProductId: parentProduct.parentProduct?.id ?? parentProduct.id,
        }),
      ),
    ({ payload: variant }: { payload?: SaleProductRecord }) => {
      // Whoever has closed the pop-up meanwhile no longer wants it.
      if (!visible) return;
      setHasNoMatch(!variant);
      if (!variant) return;
      handleConfirm(variant.id);
      handleClose();
    },
  );

  return (
    <Alert
      visible={visible}
      title={t('Sale_ChooseVariant')}
      translator={t}
      cancelButtonConfig={{ showInHeader: true, onPress: handleClose }}
      // Without the values of before, a variant would be sought that nobody has chosen.
      confirmButtonConfig={{ onPress: confirm, disabled: isSaving || isAsking || hasFailed }}
    >
      {hasFailed ? (
        <FailedRead onRetry={askAgain} />
      ) : (
        <VariantSlots
          variantConfigId={parentProduct.productVariantConfig?.id}
          selection={selection}
          onChoose={(slot, value) => {
            setHasNoMatch(false);
            setChosen({ ...chosen, [slot]: value });
          }}
        />
      )}
      <Label type="danger" visible={hasNoMatch} message={t('Sale_ProductUnavailable')} />
    </Alert>
  );
}
