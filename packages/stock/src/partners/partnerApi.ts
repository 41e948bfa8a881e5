import { createStandardSearch, getSearchCriterias, type SearchCriterion } from '@yav/core';
import { MODEL } from '../models/MODEL';

type PartnerSearch = { searchValue?: string | null; page?: number };

const isTrue = (fieldName: string): SearchCriterion => ({ fieldName, operator: '=', value: true });

const searchPartners = (roles: SearchCriterion[], { searchValue, page = 0 }: PartnerSearch) =>
  createStandardSearch({
    model: MODEL.Partner,
    criteria: [
      { fieldName: 'isContact', operator: '=', value: false },
      getSearchCriterias('stock_partner', searchValue),
      { operator: 'or', criteria: roles },
    ],
    fieldKey: 'stock_partner',
    page,
    provider: 'model',
  });

export const searchClientsFilter = (search: PartnerSearch) =>
  searchPartners([isTrue('isCustomer'), isTrue('isProspect')], search);

export const searchSuppliersFilter = (search: PartnerSearch) =>
  searchPartners([isTrue('isSupplier')], search);
