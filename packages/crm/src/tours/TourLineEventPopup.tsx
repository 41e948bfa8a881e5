/*
 * Lets the user link a visit to an event in one of two ways. An event picked from the partner's is
 * kept in local state until the confirm button writes it to the visit. Creating one instead leaves
 * for the event form, which is given the partner and the visit's data.
 */
import {
  type ServerRecord,
  useDispatch,
  useFreshButton,
  useNavigation,
  useSaveOnce,
  useTranslator,
} from '@yav/core';
import { Alert, LabelText, useThemeColor } from '@yav/ui';
import { useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { EventPartnerPicker } from '../events/EventPartnerPicker';
import type { TourlineData } from './TourRecord';
import { updateTourLine } from './tourSlice';

type TourLineEventPopupProps = {
  visible: boolean;
  partner?: ServerRecord | null;
  /**
   * Spread into the update beside the chosen event, so it must name the visit and the version that
   * is being changed.
   */
  tourlineData: TourlineData;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Attaches to a visit one of the partner's events, or a new one. */
export function TourLineEventPopup({
  visible,
  partner,
  tourlineData,
  onClose,
  style,
}: TourLineEventPopupProps) {
  const { t } = useTranslator();
  const { primaryColor } = useThemeColor();
  const { navigate } = useNavigation();
  const dispatch = useDispatch();
  // Null until something is picked, which keeps the confirm button disabled.
  const [event, setEvent] = useState<ServerRecord | null>(null);
  // `onClose` is handed to the hook rather than called on the press, so the press itself doesn't
  // close the popup.
  const { save, isSaving } = useSaveOnce(
    (chosen: ServerRecord) => dispatch(updateTourLine({ ...tourlineData, event: chosen })),
    onClose,
  );
  // Closes first, so that the popup isn't still open on the visit when the user comes back from
  // the form.
  const createEvent = () => {
    onClose();
    navigate('EventFormScreen', { client: partner ?? undefined, tourlineData });
  };

  const isFresh = useFreshButton(event?.id);
  return (
    <Alert
      visible={visible}
      translator={t}
      style={style}
      cancelButtonConfig={{ onPress: onClose }}
      confirmButtonConfig={{
        title: t('Base_Add'),
        disabled: event === null || isSaving || isFresh,
        // The check narrows the type as well: `save` takes a record, not null.
        onPress: () => event && save(event),
      }}
    >
      <EventPartnerPicker partner={partner} onChange={setEvent} style={styles.picker} />
      <TouchableOpacity accessibilityRole="button" onPress={createEvent} style={styles.creation}>
        <LabelText
          iconName="plus-lg"
          size={16}
          color={primaryColor.background}
          title={t('Crm_CreateEvent')}
        />
      </TouchableOpacity>
    </Alert>
  );
}

const styles = StyleSheet.create({
  picker: { width: '100%' },
  creation: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
});
