import {
  type ServerRecord,
  useDispatch,
  useNavigation,
  useSaveOnce,
  useTranslator,
} from '@yav/core';
import { ActionCard, useThemeColor } from '@yav/ui';
import { EquipmentCard, type EquipmentCardProps } from './EquipmentCard';
import { archiveEquipment, copyEquipment } from './equipmentSlice';

type EquipmentActionCardProps = EquipmentCardProps & {
  idEquipment: number;
  equipmentVersion?: number;
  /** Its customer, who is that of its copy, too. */
  partner?: ServerRecord | null;
  isUnlinkAction?: boolean;
  canCopy?: boolean;
  canEdit?: boolean;
  canArchive?: boolean;
  /** Runs once the server has archived the equipment. */
  handleArchive?: () => void;
  /** Gives the promise of the write. */
  handleUnlink?: () => unknown;
  /** Gets the id of the copy; if absent, its form opens without an intervention. */
  handleDuplicate?: (idEquipment: number) => void;
};

/** A piece of equipment with all that can be done to it. */
export function EquipmentActionCard({
  idEquipment,
  equipmentVersion,
  partner,
  isUnlinkAction = false,
  canCopy = true,
  canEdit = true,
  canArchive = true,
  handleArchive,
  handleUnlink,
  handleDuplicate,
  ...card
}: EquipmentActionCardProps) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  const dispatch = useDispatch();
  const navigation = useNavigation();

  const openCopy = (id: number) =>
    navigation.navigate('EquipmentFormView', { idEquipment: id, isCreation: true, partner });
  const { save: unlink, isSaving: isUnlinking } = useSaveOnce(() => handleUnlink?.());
  const { save: duplicate, isSaving: isCopying } = useSaveOnce(
    () => dispatch(copyEquipment({ equipmentId: idEquipment })),
    ({ payload: copy }) => {
      if (copy?.id != null && navigation.isFocused()) (handleDuplicate ?? openCopy)(copy.id);
    },
  );
  const { save: archive, isSaving: isArchiving } = useSaveOnce(
    () => dispatch(archiveEquipment({ equipmentId: idEquipment, equipmentVersion })),
    () => handleArchive?.(),
  );
  const isBusy = isUnlinking || isCopying || isArchiving;

  return (
    <ActionCard
      translator={t}
      actionList={[
        {
          iconName: 'x-lg',
          helper: t('Intervention_Unlink'),
          hidden: !isUnlinkAction,
          large: !canCopy,
          isWrite: true,
          disabled: isBusy,
          onPress: unlink,
        },
        {
          iconName: 'front',
          helper: t('Intervention_Duplicate'),
          hidden: !canCopy,
          large: !isUnlinkAction,
          isWrite: true,
          disabled: isBusy,
          onPress: duplicate,
        },
        {
          iconName: canEdit ? 'pencil-fill' : 'file-earmark-text',
          helper: t('Intervention_Edit'),
          onPress: () => navigation.navigate('EquipmentFormView', { idEquipment }),
        },
        {
          iconName: 'archive-fill',
          iconColor: errorColor.background,
          helper: t('Intervention_Archive'),
          hidden: !canArchive,
          isWrite: true,
          disabled: isBusy,
          onPress: archive,
        },
      ]}
    >
      <EquipmentCard {...card} />
    </ActionCard>
  );
}
