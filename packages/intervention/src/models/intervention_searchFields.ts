/** What a typed text is matched against. */
export const intervention_searchFields: Record<string, string[]> = {
  intervention_intervention: ['sequence', 'deliveredPartner.fullName'],
  intervention_contract: ['name'],
  intervention_equipment: ['sequence', 'code', 'name', 'equipmentFamily.name'],
  intervention_equipmentFamily: ['name'],
  intervention_partner: [
    'simpleFullName',
    'partnerSeq',
    'mainAddress.fullName',
    'mobilePhone',
    'fixedPhone',
    'emailAddress.name',
  ],
  intervention_interventionNote: ['description', 'metaFile.fileName'],
};
