/*
 * Saves through the given store action, then navigates to the details screen of the line's kind.
 */
import {
  SaveButton,
  type StoreAction,
  type TextKey,
  uncheckedScreen,
  useTranslator,
} from '@yav/core';
import type { MoveKind } from './MoveKind';

type MoveSaveButtonProps = {
  kind: MoveKind;
  /**
   * Sent under a key made from the kind, such as supplierArrivalId, so the details screen gets an
   * id and not a record.
   */
  moveId: number;
  title: TextKey;
  write: () => StoreAction;
};

/** Writes a line and goes back to its move. */
export function MoveSaveButton({ kind, moveId, title, write }: MoveSaveButtonProps) {
  const { t } = useTranslator();
  return (
    <SaveButton
      title={t(title)}
      write={write}
      leave={({ navigate }) =>
        navigate(uncheckedScreen(kind.detailsScreen), { [`${kind.itemName}Id`]: moveId })
      }
    />
  );
}
