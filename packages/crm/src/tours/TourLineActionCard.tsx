/*
 * Puts a visit's card together with its actions: open the map, see or add an event, and validate.
 * Validating dispatches straight from here, while adding an event opens a popup that gets the ids
 * and version of the visit.
 */
import {
  linkingProvider,
  type ServerRecord,
  useDispatch,
  useNavigation,
  useSaveOnce,
  useTranslator,
} from '@yav/core';
import { ActionCard, useThemeColor } from '@yav/ui';
import { useState } from 'react';
import { TourLineCard } from './TourLineCard';
import { TourLineEventPopup } from './TourLineEventPopup';
import { validateTourLine } from './tourSlice';

type TourLineActionCardProps = {
  id: number;
  version?: number;
  tourId: number;
  partner?: ServerRecord | null;
  /**
   * Without it, or when it is empty, the map action stays visible but disabled.
   */
  address?: string | null;
  isValidated?: boolean;
  /**
   * Decides which of the two event actions is shown: with an id the event can be seen, without one
   * it can be added, never both.
   */
  eventId?: number;
};

/** A visit with what can be done about it. */
export function TourLineActionCard({
  id,
  version,
  tourId,
  partner,
  address,
  isValidated = false,
  eventId,
}: TourLineActionCardProps) {
  const { t } = useTranslator();
  const { successColor } = useThemeColor();
  const { navigate } = useNavigation();
  const dispatch = useDispatch();
  // The popup is mounted only while this is true, so each opening starts with no event chosen.
  const [isAddingEvent, setIsAddingEvent] = useState(false);
  // `isSaving` disables the action while the request runs, so a second press doesn't send it
  // again.
  const { save, isSaving } = useSaveOnce(() =>
    dispatch(validateTourLine({ tourLineId: id, tourId })),
  );

  return (
    <>
      <ActionCard
        translator={t}
        actionList={[
          {
            iconName: 'geo-alt-fill',
            helper: t('Crm_OpenMap'),
            disabled: !address,
            onPress: () => linkingProvider.openMapApp(address),
          },
          {
            iconName: 'calendar-event',
            helper: t('Crm_SeeEvent'),
            hidden: eventId == null,
            onPress: () => eventId != null && navigate('EventDetailsScreen', { eventId }),
          },
          {
            iconName: 'calendar2-plus',
            helper: t('Crm_AddEvent'),
            hidden: eventId != null,
            onPress: () => setIsAddingEvent(true),
          },
          {
            iconName: 'check-lg',
            iconColor: successColor.background,
            helper: t('Crm_ValidateTourStep'),
            hidden: isValidated,
            isWrite: true,
            disabled: isSaving,
            // Wrapped so that `save` doesn't receive whatever the action passes to its handler.
            onPress: () => save(),
          },
        ]}
      >
        <TourLineCard name={partner?.fullName} address={address} isValidated={isValidated} />
      </ActionCard>
      {isAddingEvent && (
        <TourLineEventPopup
          visible
          partner={partner}
          tourlineData={{ tourLineId: id, tourLineVersion: version, tourId }}
          onClose={() => setIsAddingEvent(false)}
        />
      )}
    </>
  );
}
