import { linkingProvider, useTranslator } from '@yav/core';
import { Button } from '@yav/ui';
import { StyleSheet } from 'react-native';
import type { TourRecord } from './TourRecord';
import { useTourVisits } from './useTourVisits';

/** Calls up the directions through all visits that are still to be made. */
export function TourItineraryButton({ tour }: { tour: TourRecord }) {
  const { t } = useTranslator();
  const { visits } = useTourVisits(tour, { isValidated: false });
  return (
    <Button
      iconName="map"
      accessibilityLabel={t('Crm_Directions')}
      iconSize={20}
      isNeutralBackground
      width={40}
      // Not yet read, or all made: the map would show no way.
      disabled={visits.length === 0}
      onPress={() =>
        linkingProvider.openGoogleMapsDirections(
          visits.map(({ address }) => ({ address: address?.fullName })),
        )
      }
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { height: 40, borderWidth: 1 } });
