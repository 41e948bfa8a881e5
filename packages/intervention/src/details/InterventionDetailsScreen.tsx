import {
  RecordScreen,
  ScreenTabs,
  useDispatch,
  useSelector,
  useStoredRecord,
  useTranslator,
  useTypes,
} from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import { fetchNumberInterventionEquipment } from '../equipment/equipmentSlice';
import { EquipmentView } from '../equipmentTab/EquipmentView';
import { getLinkedIds } from '../equipmentTab/getLinkedIds';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { interventionReducer } from '../interventions/interventionSlice';
import { NoteView } from '../notes/NoteView';
import { SurveyView } from '../survey/SurveyView';
import { GeneralInformationView } from './GeneralInformationView';
import { HistoryView } from './HistoryView';
import { InterventionHeader } from './InterventionHeader';
import { useSurveyRange } from './useSurveyRange';

type InterventionDetailsProps = { interventionId: number };

function InterventionDetails({ interventionId }: InterventionDetailsProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const colors = useThemeColor();
  const status = useTypes().Intervention?.statusSelect;
  const source = useStoredRecord<InterventionRecord>(
    interventionReducer.places.intervention,
    interventionId,
  );
  const { record } = source;
  const range = useSurveyRange(record?.id);
  const equipmentCount = useSelector(
    (state) => state.intervention_equipment.totalNumberInterventionEquipment,
  );

  useEffect(() => {
    if (!record) return;
    const idsInterventionEquipement = getLinkedIds(record);
    dispatch(fetchNumberInterventionEquipment({ interventionId, idsInterventionEquipement }));
  }, [dispatch, interventionId, record]);

  return (
    <RecordScreen
      source={source}
      header={(intervention) => <InterventionHeader intervention={intervention} />}
      hasOwnHeader
      hasOwnScroll
    >
      {(intervention) => (
        <ScreenTabs
          items={[
            {
              iconName: 'house',
              accessibilityLabel: t('Crm_GeneralInformation'),
              color: colors.secondaryColor_dark,
              viewComponent: <GeneralInformationView intervention={intervention} source={source} />,
            },
            {
              iconName: 'card-checklist',
              accessibilityLabel: t('Intervention_Survey'),
              color: colors.progressColor,
              viewComponent: <SurveyView intervention={intervention} {...range} />,
              disabled: (intervention.statusSelect ?? 0) < status?.Started,
            },
            {
              iconName: 'cart3',
              accessibilityLabel: t('Intervention_Equipments'),
              color: colors.infoColor,
              viewComponent: <EquipmentView intervention={intervention} />,
              indicator: equipmentCount,
            },
            {
              iconName: 'chat-text',
              accessibilityLabel: t('Intervention_Note'),
              color: colors.plannedColor,
              viewComponent: <NoteView intervention={intervention} />,
            },
            {
              iconName: 'clock-history',
              accessibilityLabel: t('Intervention_InterventionsHistory'),
              color: colors.successColor,
              viewComponent: <HistoryView intervention={intervention} />,
            },
          ]}
        />
      )}
    </RecordScreen>
  );
}

type InterventionDetailsScreenProps = Partial<InterventionDetailsProps> & {
  route?: { params?: Partial<InterventionDetailsProps> };
};

/** Opened for an intervention, or drawn within another screen for the given one. */
export function InterventionDetailsScreen({
  route,
  interventionId,
}: InterventionDetailsScreenProps) {
  const id = route?.params?.interventionId ?? interventionId;
  // Nothing that was chosen for one intervention counts for the next.
  return id === undefined ? null : <InterventionDetails key={id} interventionId={id} />;
}
