import { createRecordPicker, displayItemName } from '@yav/core';
import { currencyReducer } from './currencySlice';

export const CurrencySearchBar = createRecordPicker({
  place: currencyReducer.places.currencyList,
  display: displayItemName,
  title: 'Hr_Currency',
});
