import { Icon, useThemeColor } from '@yav/ui';
import { StyleSheet } from 'react-native';
import type { RecordReference } from '../server/RecordReference';
import { useDispatch } from '../store/useDispatch';
import { useSaveAside } from '../store/useSaveOnce';
import { useTranslator } from '../translations/useTranslator';
import type { MailFlags } from './MailMessage';
import { markMailMessageAsRead } from './mailMessagesSlice';
import { useMarkAllMailMessages } from './useMarkAllMailMessages';

type MailMessageReadIconProps = RecordReference & {
  allMessagesRead?: boolean;
  /** The flag of one message; without it the icon stands for all of the record. */
  mailMessageFlag?: MailFlags | null;
};

/** Tells whether messages are read; a press on an unread one marks it. */
export function MailMessageReadIcon({
  allMessagesRead = false,
  mailMessageFlag,
  model,
  modelId,
}: MailMessageReadIconProps) {
  const { successColor, secondaryColor } = useThemeColor();
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const markAll = useMarkAllMailMessages({ model, modelId });
  const { save: markRead } = useSaveAside(() =>
    mailMessageFlag
      ? dispatch(markMailMessageAsRead({ mailFlagList: [mailMessageFlag], modelId, model }))
      : markAll(),
  );
  const isRead = mailMessageFlag ? mailMessageFlag.isRead : allMessagesRead;
  const label = mailMessageFlag
    ? 'Base_MailMessages_MarkAsRead'
    : 'Base_MailMessages_MarkAllAsRead';

  return (
    <Icon
      name={mailMessageFlag ? 'check-lg' : 'check-all'}
      size={mailMessageFlag ? 15 : 18}
      color={isRead ? successColor.background : secondaryColor.background}
      touchable={!isRead}
      onPress={markRead}
      accessibilityLabel={isRead ? undefined : t(label)}
      style={styles.icon}
    />
  );
}

const styles = StyleSheet.create({
  icon: { minWidth: 24, minHeight: 24 },
});
