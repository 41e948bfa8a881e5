import { headerActionsProvider, usePermitted, useSelector, useTranslator } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { useEffect, useState } from 'react';
import { MODEL } from '../models/MODEL';

/** Gives the header of the timesheets its "+", and tells whether it has been pressed. */
export function useTimesheetCreation() {
  const { t } = useTranslator();
  const iconColor = useThemeColor().primaryColor.background;
  const { canCreate } = usePermitted({ modelName: MODEL.Timesheet });
  const isAllowed = useSelector(
    ({ appConfig }) => appConfig.mobileSettings?.isManualCreationOfTimesheetAllowed === true,
  );
  const [isCreating, setIsCreating] = useState(false);
  useEffect(() => {
    headerActionsProvider.registerModel('hr_timesheets_list', {
      actions: [
        {
          key: 'newTimesheet',
          order: 10,
          iconName: 'plus-lg',
          iconColor,
          title: t('Hr_CreateTimesheet'),
          showInHeader: true,
          hideIf: !isAllowed || !canCreate,
          onPress: () => setIsCreating(true),
        },
      ],
    });
  }, [t, iconColor, canCreate, isAllowed]);
  return { isCreating, endCreation: () => setIsCreating(false) };
}
