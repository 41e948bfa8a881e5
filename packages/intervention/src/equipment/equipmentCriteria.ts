import {
  type Criteria,
  type CriteriaGroup,
  getIdCriteria,
  getTypes,
  type SearchCriterion,
} from '@yav/core';

export type ParkSearch = {
  partnerId?: number | null;
  inService?: boolean | null;
  parentPlaceId?: number | null;
  /** Only what stands in no place. */
  noParent?: boolean;
};

export type LinkedSearch = {
  /** To which the records are linked: what was read for another one is not shown. */
  interventionId?: number | null;
  idsInterventionEquipement?: number[];
  inService?: boolean | null;
};

export type LinkableSearch = { partnerId?: number | null; equipmentSet?: number[] };

const typeIs = (key: 'Equipment' | 'Place'): SearchCriterion => ({
  fieldName: 'typeSelect',
  operator: '=',
  value: getTypes().Equipment?.typeSelect?.[key],
});

/** Null without a partner: nobody's equipment is not everybody's. */
const ofPartner = (partnerId: number | null | undefined, ...criteria: Criteria): Criteria | null =>
  partnerId == null
    ? null
    : [{ fieldName: 'partner.id', operator: '=', value: partnerId }, ...criteria];

/** Out of service is also what nobody has put into service. */
const getServiceCriteria = (inService?: boolean | null): SearchCriterion[] =>
  inService == null
    ? []
    : [{ fieldName: 'inService', operator: inService ? '=' : '!=', value: true }];

/** A place stays in sight whatever its own state: what is looked for may stand in it. */
function getParkServiceCriteria(inService?: boolean | null): Criteria {
  const service = getServiceCriteria(inService);
  if (service.length === 0) return [];
  const equipment: CriteriaGroup = {
    operator: 'and',
    criteria: [typeIs('Equipment'), ...service],
  };
  return [{ operator: 'or', criteria: [equipment, typeIs('Place')] }];
}

export const createEquipmentsCriteria = ({
  partnerId,
  inService,
  parentPlaceId,
  noParent,
}: ParkSearch) =>
  ofPartner(
    partnerId,
    ...getParkServiceCriteria(inService),
    ...(parentPlaceId == null
      ? []
      : [{ fieldName: 'parentEquipment.id', operator: '=', value: parentPlaceId } as const]),
    ...(noParent ? [{ fieldName: 'parentEquipment', operator: 'isNull' } as const] : []),
  );

export const createPlaceCriteria = ({ partnerId }: Pick<ParkSearch, 'partnerId'>) =>
  ofPartner(partnerId, typeIs('Place'));

/** Null for an intervention without equipment: there is nothing to ask for. */
export const createInterventionEquipmentCriteria = ({
  idsInterventionEquipement: ids = [],
  inService,
}: LinkedSearch): Criteria | null => {
  const linked = getIdCriteria(ids);
  return linked && [...linked, ...getServiceCriteria(inService)];
};

export const createInterventionEquipmentToLinkCriteria = ({
  partnerId,
  equipmentSet = [],
}: LinkableSearch) => {
  const linked = getIdCriteria(equipmentSet);
  return ofPartner(
    partnerId,
    typeIs('Equipment'),
    ...(linked ? [{ operator: 'not' as const, criteria: linked }] : []),
  );
};
