import { showToastMessage, useTranslator, useTypeHelpers, useTypes } from '@yav/core';
import { ControlEntry } from './ControlEntry';

/** Tells the user the result of a line. */
export function useResultToast() {
  const { t } = useTranslator();
  const { getItemTitle } = useTypeHelpers();
  const { ControlEntrySample } = useTypes();
  return (result: number) =>
    showToastMessage({
      type: ControlEntry.getSampleResultType(result),
      position: 'bottom',
      bottomOffset: 80,
      // Who goes on measuring wants to know of the line at hand.
      subject: 'conformity',
      text1: t('Quality_ConformityResult'),
      text2: getItemTitle(ControlEntrySample?.resultSelect, result) ?? '',
    });
}
