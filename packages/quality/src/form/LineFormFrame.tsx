import { Screen, useStableCallback } from '@yav/ui';
import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';

/** What the buttons need of the form of the line on the screen. */
export type LineFormHandle = {
  save: () => void;
  /** Whether something was typed that isn't saved. */
  hasEdits: () => boolean | undefined;
  /** A save is under way. */
  isBusy: boolean;
};

const TakeForm = createContext<(form?: LineFormHandle) => void>(() => {});

type LineFormFrameProps = {
  buttons: (form?: LineFormHandle) => ReactNode;
  /** The form, with a `LineFormLink` among its actions. */
  children: ReactNode;
};

/**
 * Buttons below the forms of one line after the other: a button that went with its form would lose
 * the press of a finger that already lies on it.
 */
export function LineFormFrame({ buttons, children }: LineFormFrameProps) {
  // Kept here, so that what a form tells draws the buttons alone anew.
  const [form, setForm] = useState<LineFormHandle>();
  return (
    <TakeForm value={setForm}>
      <Screen removeSpaceOnTop fixedItems={buttons(form)}>
        {children}
      </Screen>
    </TakeForm>
  );
}

type FormActionProps = { onPress?: () => void; hasEdits?: () => boolean; disabled?: boolean };

/** Draws nothing: tells the action of a form, which gives the properties, to the buttons. */
export function LineFormLink({
  onPress,
  hasEdits: hasFormEdits,
  disabled: isBusy = false,
}: FormActionProps) {
  const takeForm = useContext(TakeForm);
  const save = useStableCallback(onPress);
  const hasEdits = useStableCallback(hasFormEdits);

  useLayoutEffect(() => {
    takeForm({ save, hasEdits, isBusy });
    return () => takeForm();
  }, [takeForm, save, hasEdits, isBusy]);

  return null;
}
