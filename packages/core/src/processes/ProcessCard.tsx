/*
 * Shows one process as a card with its name, start and end, edged in the colour of its status. A
 * press runs the caller's success or error handler with the stored response, then has
 * processProvider mark the record as executed. That save reaches the list through processStorage,
 * and the card comes back with executed set and can no longer be pressed.
 */
import { ObjectCard, useThemeColor } from '@yav/ui';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import { formatDateTime } from '../values/calendar';
import { runSafely } from '../values/failures';
import { getProcessStatusColor } from './getProcessStatusColor';
import { type ProcessItem, ProcessStatus } from './ProcessItem';
import { processProvider } from './processProvider';

/**
 * React keeps the prop named key for itself, so the record's key comes as processKey.
 */
type ProcessCardProps = Pick<
  ProcessItem,
  'name' | 'status' | 'executed' | 'startedDate' | 'endDate' | 'response' | 'onSuccess' | 'onError'
> & { style?: StyleProp<ViewStyle>; processKey: string };

/** A process of which the user has yet to fetch the result can be pressed. */
export const ProcessCard = memo(function ProcessCard({
  style,
  processKey,
  name,
  status,
  executed,
  startedDate,
  endDate,
  response,
  onSuccess,
  onError,
}: ProcessCardProps) {
  const translator = useTranslator();
  const themeColors = useThemeColor();
  const borderColor = getProcessStatusColor(status, themeColors)?.background;

  const isSuccess = status === ProcessStatus.Success;
  const hasEnded = isSuccess || status === ProcessStatus.Failed;
  // Both handlers must be there. A record restored after a restart has none, since JSON drops
  // functions, so its card cannot be pressed.
  const canFinish = hasEnded && !executed && !!onSuccess && !!onError;

  const finish = () => {
    // resolveProcess does not wait for the handler, so a slow or failing one leaves the record
    // executed all the same.
    void runSafely(() => (isSuccess ? onSuccess : onError)?.(response));
    processProvider.resolveProcess(processKey);
  };

  const formatMoment = (date: string | null) =>
    formatDateTime(date, translator.t('Base_DateTimeFormat'));

  return (
    <ObjectCard
      style={[{ borderLeftWidth: 7, borderLeftColor: borderColor }, style]}
      touchable={canFinish}
      showArrow={canFinish}
      onPress={finish}
      upperTexts={{
        items: [
          { isTitle: true, displayText: name },
          {
            iconName: 'calendar-event',
            indicatorText: translator.t('Base_StartedOn'),
            displayText: formatMoment(startedDate),
            hideIf: !startedDate,
          },
          {
            iconName: isSuccess ? 'calendar-check' : 'calendar-x',
            indicatorText: translator.t(isSuccess ? 'Base_CompletedOn' : 'Base_FaildedOn'),
            displayText: formatMoment(endDate),
            hideIf: !endDate,
          },
        ],
      }}
    />
  );
});
