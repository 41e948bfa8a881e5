/*
 * Counts the tour's visits that are not validated yet and, while there are some, offers to
 * validate the whole tour.
 */
import { SaveButton, useTranslator } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import type { TourRecord } from './TourRecord';
import { validateTour } from './tourSlice';
import { useTourVisits } from './useTourVisits';

/** Ends the tour: there while a visit is still planned. */
export function TourValidateButton({ tour }: { tour: TourRecord }) {
  const { t } = useTranslator();
  const { successColor } = useThemeColor();
  // Only the total matters, so one row is enough. It is 0 until the first answer, which keeps the
  // button hidden.
  const { total } = useTourVisits(tour, { isValidated: false, numberElementsByPage: 1 });
  if (total === 0) return null;
  return (
    <SaveButton
      title={t('Base_Validate')}
      iconName="calendar-check"
      color={successColor}
      write={() => validateTour({ tourId: tour.id })}
    />
  );
}
