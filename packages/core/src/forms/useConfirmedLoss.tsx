import { closeKeyboard, useStableCallback } from '@yav/ui';
import { useCallback, useState } from 'react';
import { getUnsavedEntries, hasEntries } from '../store/unsavedEntries';
import { useScreenKey } from '../store/useScreenKey';
import { ConfirmationPopup } from './ConfirmationPopup';

/** What is typed arrives once its field has lost the focus, which takes the phone a moment. */
const FOCUS_LOSS_MS = 50;

/**
 * For a press that leaves behind what was entered: it asks first, if there is anything. `question` is
 * to be drawn beside the button; `getNames` tells what would get lost, where the user can't see it.
 */
export function useConfirmedLoss(hasEntries: () => boolean, getNames?: () => string[]) {
  const [pending, setPending] = useState<{ goOn: () => void; names?: string[] }>();
  const hasEntriesNow = useStableCallback(hasEntries);
  const getNamesNow = useStableCallback(getNames);

  const confirmLoss = useCallback(
    (goOn: () => void) => {
      closeKeyboard();
      const ask = () => setPending({ goOn, names: getNamesNow() });
      if (hasEntriesNow()) ask();
      else setTimeout(() => (hasEntriesNow() ? ask() : goOn()), FOCUS_LOSS_MS);
    },
    [hasEntriesNow, getNamesNow],
  );

  const question = (
    <ConfirmationPopup
      visible={pending !== undefined}
      names={pending?.names}
      handleClose={() => setPending(undefined)}
      handleConfirm={() => {
        setPending(undefined);
        pending?.goOn();
      }}
    />
  );
  return { confirmLoss, question };
}

/** For a press after which all that was entered on the screen is gone. */
export function useConfirmedScreenLoss() {
  const screenKey = useScreenKey();
  const { confirmLoss, question } = useConfirmedLoss(() => getUnsavedEntries(screenKey).length > 0);
  const canLose = () => hasEntries(screenKey);
  return {
    confirmLoss: (goOn: () => void) => (canLose() ? confirmLoss(goOn) : goOn()),
    question,
    canLose,
  };
}
