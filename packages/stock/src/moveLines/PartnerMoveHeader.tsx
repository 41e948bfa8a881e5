/*
 * Puts the partner, the origin and an optional further text under the usual move header, with room
 * for the caller's children at their right.
 */
import { LabelText } from '@yav/ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MoveHeader } from './MoveHeader';
import type { StockMoveRecord } from './StockMoveRecord';

type PartnerMoveHeaderProps = {
  move: StockMoveRecord;
  /** Below partner and origin. */
  text?: { iconName: string; title?: string | null };
  /** At the right of the texts. */
  children?: ReactNode;
};

/** The band of a move to or from a partner. */
export function PartnerMoveHeader({ move, text, children }: PartnerMoveHeaderProps) {
  // The icon name also serves as the React key, so the extra text needs an icon other than these
  // two. Entries without a title are left out when drawn.
  const texts = [
    { iconName: 'person-fill', title: move.partner?.fullName },
    { iconName: 'tag-fill', title: move.origin },
    ...(text ? [text] : []),
  ];
  return (
    <>
      <MoveHeader move={move} />
      <View style={styles.row}>
        <View style={styles.texts}>
          {texts.map(
            ({ iconName, title }) =>
              title && <LabelText key={iconName} iconName={iconName} size={16} title={title} />,
          )}
        </View>
        {children}
      </View>
    </>
  );
}

/**
 * The texts may shrink, so a long partner name gives way to the children instead of pushing them
 * out of the row.
 */
const styles = StyleSheet.create({
  row: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  texts: { flexShrink: 1, gap: 2 },
});
