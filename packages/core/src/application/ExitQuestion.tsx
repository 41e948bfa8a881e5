import { useBackButton } from '@yav/ui';
import { BackHandler } from 'react-native';
import { useConfirmedLoss } from '../forms/useConfirmedLoss';
import { getUnsavedEntries } from '../store/unsavedEntries';
import { useUnsavedNames } from '../userArea/useUnsavedNames';

const hasUnsavedEntries = () => getUnsavedEntries().length > 0;

/**
 * The last press of the phone's back button closes the app, and what was never saved goes with it. To
 * be drawn before the navigation, which hears of the button first then.
 */
export function ExitQuestion() {
  const { confirmLoss, question } = useConfirmedLoss(hasUnsavedEntries, useUnsavedNames());
  useBackButton(() => {
    if (!hasUnsavedEntries()) return false;
    confirmLoss(() => BackHandler.exitApp());
    return true;
  });
  return question;
}
