import { Image, Text } from '@yav/ui';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import type { MetaFile } from '../files/MetaFile';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import { formatDateTime } from '../values/calendar';
import type { MailFlags } from './MailMessage';
import { MailMessageCommentCard } from './MailMessageCommentCard';
import { MailMessageNotificationCard } from './MailMessageNotificationCard';
import { MailMessageType } from './MailMessageType';
import { parseNotificationBody } from './parseNotificationBody';

type MailMessageCardProps = {
  author?: string;
  /** Server path of the author's picture. */
  avatar?: string | null;
  body?: string | null;
  eventText?: string;
  eventTime?: string;
  files?: MetaFile[] | null;
  subject?: string | null;
  title?: string | null;
  type?: string;
  flags?: MailFlags | null;
  relatedId: number;
  relatedModel: string;
  style?: ViewStyle;
};

function Avatar({ path }: { path?: string | null }) {
  const baseUrl = useSelector<string | null>((state) => state.auth.baseUrl);
  const { width } = useWindowDimensions();
  const size = width * 0.12;
  return (
    <View style={[styles.avatar, { width: size, height: size, borderRadius: size / 2 }]}>
      <Image
        source={path ? { uri: `${baseUrl}${path.replace(/^\/+/, '')}` } : null}
        resizeMode="cover"
        imageSize={{ width: size, height: size }}
        defaultIconSize={25}
      />
    </View>
  );
}

/** One message of a record's thread, with its author. */
export const MailMessageCard = memo(function MailMessageCard({
  author = '',
  avatar,
  body,
  eventText = '',
  eventTime,
  files,
  subject,
  title,
  type,
  flags,
  relatedId,
  relatedModel,
  style,
}: MailMessageCardProps) {
  const { t } = useTranslator();
  const { width } = useWindowDimensions();
  const time = formatDateTime(eventTime, t('Base_DateTimeFormat'));

  return (
    <View style={[styles.row, style]}>
      <Avatar path={avatar} />
      <View style={{ width: width * 0.83 }}>
        <Text fontSize={12} style={styles.event}>{`${author} ${eventText} - ${time}`}</Text>
        {type === MailMessageType.status.comment && (
          <MailMessageCommentCard
            subject={subject}
            files={files}
            value={body}
            flags={flags}
            relatedId={relatedId}
            relatedModel={relatedModel}
          />
        )}
        {type === MailMessageType.status.notification && (
          <MailMessageNotificationCard
            title={title}
            {...parseNotificationBody(body)}
            flags={flags}
            relatedId={relatedId}
            relatedModel={relatedModel}
          />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', marginVertical: 6 },
  avatar: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  event: { marginBottom: 4, marginLeft: 4 },
});
