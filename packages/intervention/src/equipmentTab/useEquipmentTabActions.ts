/*
 * Builds the create and link buttons from two permissions: the right to create equipment and the
 * readonly flag of interventions. Creating hands over to the equipment form through navigation,
 * while linking is left to the caller's onLink.
 */
import { useNavigation, usePermitted, useTranslator } from '@yav/core';
import type { ScrollListAction } from '@yav/ui';
import { useMemo } from 'react';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { MODEL } from '../models/MODEL';

type TabActions = {
  intervention: InterventionRecord;
  /** What is created is linked to the intervention. */
  isOfIntervention: boolean;
  onLink: () => void;
};

/** The buttons above the first row: create, link. */
export function useEquipmentTabActions({
  intervention: { id, version, deliveredPartner },
  isOfIntervention,
  onLink,
}: TabActions): ScrollListAction[] {
  const { t } = useTranslator();
  const navigation = useNavigation();
  const { canCreate } = usePermitted({ modelName: MODEL.Equipment });
  const { readonly } = usePermitted({ modelName: MODEL.Intervention });

  return useMemo(() => {
    // Linking changes the intervention itself, so a readonly intervention rules it out whatever
    // the rights on equipment are.
    const mayLink = isOfIntervention && !readonly;
    const create = {
      iconName: 'plus',
      title: t('Intervention_CreateEquipment'),
      // Without a link to make, the form gets false for both the id and the version; a linked
      // intervention that has no version also passes false.
      onPress: () =>
        navigation.navigate('EquipmentFormView', {
          isCreation: true,
          partner: deliveredPartner,
          interventionId: isOfIntervention && id,
          interventionVersion: isOfIntervention && (version ?? false),
        }),
    };
    const link = {
      iconName: 'link-45deg',
      title: t('Intervention_LinkEquipment'),
      onPress: onLink,
    };
    // A creation that ends in a link needs the right to write the intervention too; one that stays
    // unlinked needs only canCreate. The array can be empty.
    return [
      ...(canCreate && (mayLink || !isOfIntervention) ? [create] : []),
      ...(mayLink ? [link] : []),
    ];
  }, [t, navigation, canCreate, readonly, isOfIntervention, id, version, deliveredPartner, onLink]);
}
