import { useDispatch, useRefreshAction, useSelector } from '@yav/core';
import { useCallback } from 'react';
import { fetchControlEntryById } from '../controlEntries/controlEntrySlice';

const REFRESH = { key: 'refreshControlEntry', showInHeader: true };

export function useQualityHeaders() {
  const dispatch = useDispatch();
  const controlEntryId = useSelector((state) => state.controlEntry.controlEntry?.id);
  const load = useCallback(
    () => dispatch(fetchControlEntryById({ controlEntryId })),
    [dispatch, controlEntryId],
  );
  useRefreshAction('quality_controlEntry_details', 'Quality_RefreshControlEntry', load, REFRESH);
}
