import {
  type Navigation,
  SaveButton,
  type StoreAction,
  usePermitted,
  useTranslator,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

type ProdProductFixedItemsProps<Saved> = {
  show: boolean;
  /** What is saved is being read again. */
  disabled?: boolean;
  /** Absent while a new one is being filled in. */
  prodProduct?: Saved | null;
  /** They give the store action that writes. */
  onPressUpdate: (prodProduct: Saved) => StoreAction;
  onPressCreate: () => StoreAction;
  /** Where the user goes once it is written. */
  leave: (navigation: Navigation) => void;
};

/** Saves a product of an order, for those who may. */
export function ProdProductFixedItems<Saved extends object>({
  show,
  disabled,
  prodProduct,
  onPressUpdate,
  onPressCreate,
  leave,
}: ProdProductFixedItemsProps<Saved>) {
  const { t } = useTranslator();
  const { readonly, canCreate } = usePermitted({ modelName: MODEL.ProdProduct });
  const isAllowed = prodProduct ? !readonly : canCreate;
  if (!show || !isAllowed) return null;
  return (
    <SaveButton
      title={t('Base_Save')}
      iconName="check-lg"
      disabled={disabled}
      write={() => (prodProduct ? onPressUpdate(prodProduct) : onPressCreate())}
      leave={leave}
    />
  );
}
