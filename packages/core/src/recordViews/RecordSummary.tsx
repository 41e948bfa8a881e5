import { Badge, LabelText, Text } from '@yav/ui';
import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ShownState, useStateLook } from '../selections/useStateLook';
import { checkNullString } from '../values/texts';

type SummaryText = Pick<ComponentProps<typeof LabelText>, 'iconName' | 'title' | 'value'>;

type RecordSummaryProps = {
  /** A text, or what draws the title itself. */
  title?: string | ReactElement | null;
  /** Below the title; blank ones are left out. */
  texts?: (string | null | undefined | SummaryText)[];
  /** At the right; those without a title are left out. */
  badges?: ShownState[];
  /** Across the whole width, below. */
  children?: ReactNode;
};

const toLabel = (text: string | null | undefined | SummaryText): SummaryText =>
  typeof text === 'object' && text !== null ? text : { title: text };

const hasText = ({ title, value }: SummaryText) =>
  [title, value].some((text) => text != null && !checkNullString(String(text)));

/** What the band under the header tells of a record on its screens. */
export function RecordSummary({ title, texts = [], badges = [], children }: RecordSummaryProps) {
  const getLook = useStateLook();
  const shownBadges = badges.map(getLook).filter((badge) => !checkNullString(badge.title));

  return (
    <View style={styles.summary}>
      <View style={styles.row}>
        <View style={styles.texts}>
          {typeof title !== 'string' && title}
          {!checkNullString(title) && <Text writingType="title">{title}</Text>}
          {texts
            .map(toLabel)
            .filter(hasText)
            .map((text, index) => (
              <LabelText key={index} size={16} {...text} />
            ))}
        </View>
        {shownBadges.length > 0 && (
          <View style={styles.badges}>
            {shownBadges.map((badge, index) => (
              <Badge key={index} {...badge} style={styles.badge} />
            ))}
          </View>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { width: '90%', alignSelf: 'center', gap: 4, paddingVertical: 4 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  texts: { flex: 1, gap: 2 },
  // Two beside each other where they fit, else below each other.
  badges: {
    maxWidth: '55%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    // A phone would stretch them to the height of the row.
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    gap: 4,
  },
  badge: { margin: 0 },
});
