/*
 * Offers manufacturing orders by their sequence number, searched with the active company of the
 * user.
 */
import { createRecordPicker } from '@yav/core';
import { useOwnUser } from '../shared/ownUser';
import { manufOrderReducer } from './manufOrderSlice';

export const ManufOrderSearchBar = createRecordPicker({
  place: manufOrderReducer.places.manufOrderList,
  display: ({ manufOrderSeq }) => manufOrderSeq,
  title: 'Hr_ManufOrder',
  // Calls a hook, so it must run during rendering.
  useSearch: () => ({ activeCompanyId: useOwnUser().activeCompany?.id }),
});
