/*
 * Draws one tour of a list as a pressable card with its name, date, salesperson and progress. The
 * visits come from `useTourVisits`, not from the tour record, and both the bar and the sentence
 * below it are counted from that one array, so the two agree.
 */
import { DateDisplay, useTranslator } from '@yav/core';
import { Card, LabelText, ProgressBar, Text } from '@yav/ui';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { TourRecord } from './TourRecord';
import { useTourVisits } from './useTourVisits';

type TourCardProps = { tour: TourRecord; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** A tour in a list, with how far it is. */
export function TourCard({ tour, onPress, style }: TourCardProps) {
  const { t } = useTranslator();
  // Asked without a filter, since the total needs the validated visits as well as the planned
  // ones.
  const { visits } = useTourVisits(tour);
  // Only a plain `true` counts, so a visit whose `isValidated` is missing is still to be made.
  // With three visits of which one is validated, the bar gets 1 of 3.
  const validated = visits.filter(({ isValidated }) => isValidated === true);

  return (
    <TouchableOpacity accessibilityRole="link" activeOpacity={0.9} onPress={onPress} style={style}>
      <Card style={styles.card}>
        <View style={styles.row}>
          <Text writingType="title" style={styles.name}>
            {tour.name}
          </Text>
          <DateDisplay date={tour.date} size={16} />
        </View>
        <View style={styles.row}>
          <LabelText
            iconName={tour.salespersonUser ? 'person-fill' : undefined}
            title={tour.salespersonUser?.fullName}
            size={16}
            textSize={16}
          />
          <ProgressBar
            value={validated.length}
            total={visits.length}
            showPercent={false}
            height={15}
            style={styles.progress}
            styleTxt={styles.hidden}
          />
        </View>
        <Text>{t('Crm_ScheduledVisits', { totalTourLine: visits.length })}</Text>
      </Card>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 12, marginVertical: 4, paddingLeft: 15, paddingRight: 15, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flex: 1 },
  progress: { width: '40%' },
  // The text below says how many there are.
  hidden: { display: 'none' },
});
