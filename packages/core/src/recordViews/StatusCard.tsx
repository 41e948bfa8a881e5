import { ObjectCard, type ObjectCardLayout } from '@yav/ui';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { type ShownState, useStateLook } from '../selections/useStateLook';

export type StatusCardProps = Omit<ObjectCardLayout, 'sideBadges'> & {
  /** Gives the left border its colour; a record without one has no border. */
  status: ShownState;
  /** Each that has a title shows as a badge at the side, or in its place what the caller draws. */
  badges?: (ShownState | { customComponent: ReactElement })[];
};

/** A record in a list, with its state at the edge. */
export function StatusCard({ status, badges = [], style, ...card }: StatusCardProps) {
  const getLook = useStateLook();
  const borderLeftColor = getLook(status).color?.background;
  const hasStatus = !('record' in status) || status.record != null;

  return (
    <ObjectCard
      iconLeftMargin={8}
      {...card}
      style={[hasStatus && [styles.edge, { borderLeftColor }], style]}
      // Without badges the texts have the whole width.
      sideBadges={
        badges.length === 0
          ? undefined
          : {
              items: badges.map((badge) => {
                if ('customComponent' in badge) return badge;
                const { title, color } = getLook(badge);
                return { displayText: title, color: color ?? undefined };
              }),
              style: styles.badges,
            }
      }
    />
  );
}

const styles = StyleSheet.create({
  edge: { borderLeftWidth: 7 },
  // As wide as its badge: the texts need the room.
  badges: { flex: -1 },
});
