import { createRecordChoice } from '../shared/createRecordChoice';
import { catalogReducer } from './catalogSlice';

export const CatalogTypePicker = createRecordChoice(catalogReducer.places.catalogTypeList);
