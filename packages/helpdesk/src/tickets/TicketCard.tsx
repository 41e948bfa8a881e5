import {
  formatDateTime,
  formatDuration,
  type ServerRecord,
  StatusCard,
  useTranslator,
  useTypes,
} from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TicketRecord } from './TicketRecord';

type TicketCardProps = Pick<
  TicketRecord,
  | 'ticketSeq'
  | 'subject'
  | 'progressSelect'
  | 'duration'
  | 'deadlineDateT'
  | 'prioritySelect'
  | 'ticketStatus'
  | 'ticketType'
> & {
  /** Names. */
  responsibleUser?: string | null;
  assignedToUser?: string | null;
  /** They give status and type their colours. */
  allTicketStatus?: ServerRecord[];
  allTicketType?: ServerRecord[];
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A ticket in a list, with its priority at the edge. */
export function TicketCard({
  ticketSeq,
  subject,
  progressSelect,
  duration,
  deadlineDateT,
  responsibleUser,
  assignedToUser,
  prioritySelect,
  allTicketStatus,
  ticketStatus,
  allTicketType,
  ticketType,
  onPress,
  style,
}: TicketCardProps) {
  const { t } = useTranslator();
  const { Ticket } = useTypes();

  return (
    <StatusCard
      status={{ selection: Ticket?.prioritySelect, value: prioritySelect }}
      badges={[
        { record: ticketStatus, among: allTicketStatus },
        { record: ticketType, among: allTicketType },
      ]}
      onPress={onPress}
      style={style}
      upperTexts={{
        items: [
          { displayText: `${t('Helpdesk_Ticket')} n° ${ticketSeq ?? ''}`, isTitle: true },
          { displayText: subject, numberOfLines: 2, hideIfNull: true },
          {
            displayText: `${t('Helpdesk_Progress')}: ${progressSelect} %`,
            hideIf: progressSelect == null,
          },
          {
            displayText: `${t('Helpdesk_Duration')}: ${formatDuration(duration)}`,
            hideIf: duration == null,
          },
          {
            iconName: 'calendar-x',
            indicatorText: `${t('Helpdesk_Deadline')} :`,
            displayText: formatDateTime(deadlineDateT, t('Base_DateTimeFormat')),
            hideIf: !deadlineDateT,
          },
          {
            displayText: `${t('Helpdesk_User_In_Charge')}: ${responsibleUser}`,
            numberOfLines: 2,
            hideIf: !responsibleUser,
          },
          {
            displayText: `${t('Helpdesk_Assigned_To')}: ${assignedToUser}`,
            numberOfLines: 2,
            hideIf: !assignedToUser,
          },
        ],
      }}
    />
  );
}
