/*
 * Draws origin above destination, each with its own icon.
 */
import { checkNullString, Icon, MovementIndicationCard, useThemeColor } from '@yav/ui';

/** Names of the locations between which goods move. */
export function InternalMoveMovementIndicationCard({ from, to }: { from?: string; to?: string }) {
  const color = useThemeColor().primaryColor.background;
  // One name is enough for the card to show. The check stays below useThemeColor, as a hook may
  // not follow an early return.
  if (checkNullString(from) && checkNullString(to)) return null;
  return (
    <MovementIndicationCard
      iconTop={<Icon name="house-down" color={color} />}
      titleTop={from}
      iconDown={<Icon name="house-up" color={color} />}
      titleDown={to}
    />
  );
}
