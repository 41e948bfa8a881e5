import { useTranslator } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { useMemo } from 'react';

/** The chips that filter the lines of an inventory. */
export function useCountStateItems() {
  const { t } = useTranslator();
  const { successColor, cautionColor, secondaryColor } = useThemeColor();
  return useMemo(
    () => [
      { title: t('Stock_Complete'), color: successColor, key: 'doneStatus' },
      { title: t('Stock_Difference'), color: cautionColor, key: 'diffStatus' },
      { title: t('Stock_NotDone'), color: secondaryColor, key: 'unDoneStatus' },
    ],
    [t, successColor, cautionColor, secondaryColor],
  );
}
