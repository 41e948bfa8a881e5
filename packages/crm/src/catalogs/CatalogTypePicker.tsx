import { createRecordChoice } from '@yav/core';
import { catalogReducer } from './catalogSlice';

export const CatalogTypePicker = createRecordChoice(catalogReducer.places.catalogTypeList);
