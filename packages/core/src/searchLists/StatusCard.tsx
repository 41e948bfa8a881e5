import { ObjectCard, type ObjectCardLayout } from '@yav/ui';
import { StyleSheet } from 'react-native';
import type { Selection } from '../selections/formatTypes';
import { useTypeHelpers } from '../selections/useTypeHelpers';

type SelectedValue = { selection?: Partial<Selection> | null; value: unknown };

export type StatusCardProps = Omit<ObjectCardLayout, 'sideBadges'> & {
  /** Gives the left border its colour. */
  status: SelectedValue;
  /** Each value that the selection names shows as a badge at the side, also 0 and false. */
  badges?: SelectedValue[];
};

/** A record in a list, with its state at the edge. */
export function StatusCard({ status, badges = [], style, ...card }: StatusCardProps) {
  const { getItemColor, getItemTitle } = useTypeHelpers();
  const borderLeftColor = getItemColor(status.selection, status.value)?.background;

  return (
    <ObjectCard
      iconLeftMargin={8}
      {...card}
      style={[styles.card, { borderLeftColor }, style]}
      sideBadges={{
        items: badges.map(({ selection, value }) => ({
          displayText: getItemTitle(selection, value),
          color: getItemColor(selection, value) ?? undefined,
        })),
        style: styles.badges,
      }}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderLeftWidth: 7 },
  // As wide as its badge: the texts need the room.
  badges: { flex: -1 },
});
