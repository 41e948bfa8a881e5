/*
 * Puts three actions and the record tools into the header of the equipment form, based on the
 * equipment held in the state. Whether that equipment has an id and whether it is a place decide
 * which actions are hidden.
 */
import {
  useHeaderOptions,
  useNavigation,
  useRecordHeader,
  useSelector,
  useTranslator,
  useTypes,
} from '@yav/core';
import type { EquipmentRecord } from './equipment/EquipmentRecord';
import { MODEL } from './models/MODEL';

const FORM = 'intervention_equipment_form';

/** The header tools of an equipment's form. Lines and interventions belong to no place. */
export function useEquipmentFormActions() {
  const { t } = useTranslator();
  const navigation = useNavigation();
  const { Equipment } = useTypes();
  const { id, name, typeSelect } =
    useSelector((state) => state.intervention_equipment.equipment) ?? NO_EQUIPMENT;
  useRecordHeader(FORM, {
    model: MODEL.Equipment,
    modelId: id,
    attachedFileScreenTitle: name ?? undefined,
  });

  // An equipment without an id has nothing on the server to open, so all three actions stay
  // hidden.
  const isStored = id != null;
  // The null check is needed: with no typeSelect and no loaded types, undefined would equal
  // undefined and the equipment would pass for a place.
  const isPlace = typeSelect != null && typeSelect === Equipment?.typeSelect?.Place;
  useHeaderOptions(
    FORM,
    () => ({
      actions: [
        {
          key: 'openEquipmentLine',
          order: 10,
          iconName: 'card-list',
          title: t('Intervention_OpenEquipmentLine'),
          hideIf: !isStored || isPlace,
          onPress: () => navigation.navigate('EquipmentLineListScreen'),
        },
        {
          key: 'openEquipmentPictures',
          order: 20,
          iconName: 'images',
          title: t('Intervention_OpenEquipmentPictures'),
          hideIf: !isStored,
          onPress: () => navigation.navigate('EquipmentPictureScreen'),
        },
        {
          key: 'openEquipmentIntervention',
          order: 30,
          iconName: 'car-front-fill',
          title: t('Intervention_OpenEquipmentIntervention'),
          hideIf: !isStored || isPlace,
          onPress: () => navigation.navigate('EquipmentInterventionListScreen'),
        },
      ],
    }),
    [t, navigation, isStored, isPlace],
  );
}

/**
 * Declared below the hook, yet set by the time it runs, since the module has finished loading by
 * then.
 */
const NO_EQUIPMENT: Partial<EquipmentRecord> = {};
