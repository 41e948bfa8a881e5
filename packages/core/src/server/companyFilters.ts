import type { CriteriaGroup } from './SearchCriterion';

/** Records of this company and those that belong to none. */
export function getCompanyCriteria(companyId: number, fieldName = 'company'): CriteriaGroup {
  return {
    operator: 'or',
    criteria: [
      { fieldName, operator: 'isNull' },
      { fieldName: `${fieldName}.id`, operator: '=', value: companyId },
    ],
  };
}

/** The same for records that hold a set of companies. */
export function getCompanyDomain(companyId: number, companySetFieldName = 'companySet') {
  const set = `self.${companySetFieldName}`;
  return {
    domain: `${set} IS EMPTY OR :company MEMBER OF ${set}`,
    domainContext: { company: { id: companyId } },
  };
}
