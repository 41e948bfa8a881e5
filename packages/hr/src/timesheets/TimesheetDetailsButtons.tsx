import { SaveButton, usePermitted, useTranslator } from '@yav/core';
import { ButtonRow, useThemeColor } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import { REPORT_STATUS } from '../shared/REPORT_STATUS';
import { ValidationButtons } from '../shared/ValidationButtons';
import type { TimesheetRecord } from './TimesheetRecord';
import { TimesheetRefusalPopup } from './TimesheetRefusalPopup';
import { deleteTimesheet, updateTimesheetStatus } from './timesheetActions';
import type { TimesheetStatusChange } from './timesheetApi';

type TimesheetDetailsButtonsProps = {
  timesheet: TimesheetRecord;
  /** As the timesheet is shown. */
  statusSelect?: number | null;
  /** Whether it has no line; undefined until that is known. */
  isEmpty?: boolean;
  /** The user has just created it, and may think better of it. */
  isManualCreation?: boolean;
};

/** What moves a timesheet on, at the bottom of its details. */
export function TimesheetDetailsButtons({
  timesheet,
  statusSelect,
  isEmpty,
  isManualCreation = false,
}: TimesheetDetailsButtonsProps) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  const { readonly, canDelete } = usePermitted({ modelName: MODEL.Timesheet });
  const { id: timesheetId, version } = timesheet;
  const change = (toStatus: TimesheetStatusChange['toStatus']) =>
    updateTimesheetStatus({ timesheetId, version, toStatus });

  if (statusSelect !== REPORT_STATUS.Draft) {
    return readonly ? null : (
      <ValidationButtons
        report={timesheet}
        statusSelect={statusSelect}
        validate={() => change('validate')}
        renderRefusal={(popup) => <TimesheetRefusalPopup {...popup} timesheet={timesheet} />}
      />
    );
  }
  // Taken for empty, one that has lines would be deleted where it is to be cancelled.
  if (isEmpty === undefined) return null;

  const first = { color: errorColor, width: '45%' } as const;
  const isDeletion = isEmpty && !isManualCreation;
  return (
    <ButtonRow>
      {isEmpty && canDelete && (
        <SaveButton
          {...first}
          title={t(isDeletion ? 'Hr_Delete' : 'Base_Cancel')}
          iconName={isDeletion ? 'trash3-fill' : 'x-lg'}
          write={() => deleteTimesheet({ timesheetId })}
          leave={(navigation) => navigation.goBack()}
        />
      )}
      {!isEmpty && !readonly && (
        <SaveButton
          {...first}
          title={t('Base_Cancel')}
          iconName="x-lg"
          write={() => change('cancel')}
        />
      )}
      {!readonly && (
        <SaveButton
          title={t('Hr_Send')}
          iconName="send-fill"
          width="45%"
          disabled={isEmpty}
          write={() => change('confirm')}
        />
      )}
    </ButtonRow>
  );
}
