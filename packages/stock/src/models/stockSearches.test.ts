import {
  getObjectFields,
  initSelections,
  objectFieldsProvider,
  registerActionApi,
  registerModelApi,
} from '@yav/core';
import { searchClientsFilter } from '../partners/partnerSlice';
import { getProductStockIndicators } from '../products/productApi';
import { searchStockLocationsFilter } from '../stockLocations/stockLocationApi';
import { en } from '../translations/en';
import { stock_modelAPI } from './stock_modelAPI';
import { stock_searchFields } from './stock_searchFields';
import { stock_sortFields } from './stock_sortFields';
import { stock_typeObjects } from './stock_typeObjects';

const search = jest.fn();
const send = jest.fn();

beforeAll(() => {
  objectFieldsProvider.init({
    objectFields: stock_modelAPI,
    searchFields: stock_searchFields,
    sortFields: stock_sortFields,
  });
  initSelections(stock_typeObjects);
  registerModelApi({ search } as any);
  registerActionApi({ send } as any);
});

const lastCriteria = () => search.mock.lastCall[0].query.data.criteria[0].criteria;
const NO_TEXT = { operator: 'or', criteria: [] };
const INTERNAL = { fieldName: 'typeSelect', operator: '=', value: 1 };

test('locations are internal, and those below the default one where there is one', () => {
  void searchStockLocationsFilter({ searchValue: ' ' });
  expect(lastCriteria()).toEqual([INTERNAL, NO_TEXT]);

  void searchStockLocationsFilter({ companyId: 2, defaultStockLocation: { id: 7 } });
  expect(lastCriteria()).toEqual([
    INTERNAL,
    NO_TEXT,
    { fieldName: 'company.id', operator: '=', value: 2 },
    {
      operator: 'or',
      criteria: [
        { fieldName: 'id', operator: '=', value: 7 },
        { fieldName: 'parentStockLocation.id', operator: '=', value: 7 },
      ],
    },
  ]);
});

test('clients are customers and prospects, never contacts', () => {
  searchClientsFilter({ searchValue: 'Loire' });
  const [contact, roles, text] = lastCriteria();
  expect(contact).toEqual({ fieldName: 'isContact', operator: '=', value: false });
  expect(text.criteria[0]).toEqual({ fieldName: 'fullName', operator: 'like', value: 'Loire' });
  expect(roles.criteria.map(({ fieldName }: any) => fieldName)).toEqual([
    'isCustomer',
    'isProspect',
  ]);
});

test('stock figures are asked for without the members that have no value', () => {
  void getProductStockIndicators({ productId: 3, companyId: 1, stockLocationId: null, version: 0 });
  expect(send.mock.lastCall[0].body).toEqual({ companyId: 1, version: 0 });
});

test('field lists reach into related records, but not into lists', () => {
  const fields = getObjectFields('stock_availableProducts');
  expect(fields).toEqual(
    expect.arrayContaining(['product', 'product.unit.name', 'product.picture.fileName']),
  );
  expect(getObjectFields('stock_stockLocation')).toEqual(
    expect.arrayContaining(['stockLocationLineList']),
  );
  expect(getObjectFields('stock_stockLocation').join()).not.toContain('stockLocationLineList.');
});

test('every selection item has its text', () => {
  const titles = stock_typeObjects
    .flatMap(({ fields }) => Object.values(fields))
    .flatMap(({ content }) => content)
    .map(({ title }) => title?.trim());
  expect(titles.filter((title) => title && !(title in en))).toEqual([]);
});
