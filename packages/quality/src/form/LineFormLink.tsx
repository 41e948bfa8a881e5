import { useStableCallback } from '@yav/ui';
import { useLayoutEffect } from 'react';

/** What the buttons need of the form of the line on the screen. */
export type LineFormHandle = {
  save: () => void;
  /** Whether something was typed that isn't saved. */
  hasEdits: () => boolean | undefined;
  /** A save is under way. */
  isBusy: boolean;
};

type LineFormLinkProps = {
  onChange: (handle?: LineFormHandle) => void;
  /** The rest is given by the form. */
  onPress?: () => void;
  hasEdits?: () => boolean;
  disabled?: boolean;
};

/**
 * Draws nothing: tells a form's action to buttons outside of the form. Each line has a form of its
 * own, and a button that went with it would lose the press of a finger that already lies on it.
 */
export function LineFormLink({
  onChange,
  onPress,
  hasEdits: hasFormEdits,
  disabled: isBusy = false,
}: LineFormLinkProps) {
  const save = useStableCallback(onPress);
  const hasEdits = useStableCallback(hasFormEdits);

  useLayoutEffect(() => {
    onChange({ save, hasEdits, isBusy });
    return () => onChange();
  }, [onChange, save, hasEdits, isBusy]);

  return null;
}
