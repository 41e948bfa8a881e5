import { Badge, UnorderedList, useThemeColor } from '@yav/ui';
import { type ReactElement, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { type TrackChange, TrackItem } from '../dates/TrackItem';
import { FoldingCard } from './FoldingCard';
import type { MailFlags, MailMessageTag } from './MailMessage';
import { MailMessageNotificationType } from './MailMessageNotificationType';
import { MailMessageReadIcon } from './MailMessageReadIcon';
import { MailMessageTitle } from './MailMessageTitle';

const FOLDED_TRACKS = 5;

type MailMessageNotificationCardProps = {
  relatedModel?: string;
  relatedId?: number;
  title?: string | null;
  tag?: MailMessageTag;
  tracks?: TrackChange[] | null;
  flags?: MailFlags | null;
  /** Drawn beside the title. */
  customTopComponent?: ReactElement;
  style?: ViewStyle;
};

const renderTrack = ({ item }: { item: TrackChange }) => <TrackItem {...item} />;

function TagBadge({ title, style }: MailMessageTag) {
  const Colors = useThemeColor();
  return (
    <Badge
      title={title}
      color={MailMessageNotificationType.getTagColor(style, Colors)}
      txtStyle={styles.tagText}
      style={styles.tag}
    />
  );
}

export function MailMessageNotificationCard({
  relatedModel,
  relatedId,
  title,
  tag,
  tracks,
  flags,
  customTopComponent,
  style,
}: MailMessageNotificationCardProps) {
  const [isFolded, setIsFolded] = useState(true);
  const isLong = tracks != null && tracks.length > FOLDED_TRACKS;

  return (
    <FoldingCard
      header={
        <>
          <MailMessageTitle iconName="info-circle-fill" title={title} />
          {customTopComponent}
          {tag && <TagBadge {...tag} />}
          {relatedModel && relatedId != null && flags && (
            <MailMessageReadIcon mailMessageFlag={flags} model={relatedModel} modelId={relatedId} />
          )}
        </>
      }
      isLong={isLong}
      isFolded={isFolded}
      onToggle={() => setIsFolded(!isFolded)}
      style={style}
    >
      {tracks != null && (
        <UnorderedList
          data={tracks}
          renderItem={renderTrack}
          numberOfItems={isLong && isFolded && FOLDED_TRACKS}
        />
      )}
    </FoldingCard>
  );
}

const styles = StyleSheet.create({
  tag: { width: '30%', marginLeft: 'auto' },
  tagText: { fontSize: 12 },
});
