import {
  createRecordPicker,
  displayItemName,
  type InForm,
  type LooseRecord,
  type RecordSearchBarProps,
  type ServerRecord,
  useAnswer,
  useFieldWork,
  useProposalNote,
  useSelector,
} from '@yav/core';
import { useCallback, useEffect, useMemo } from 'react';
import { useFormLimit } from '../imputation/useFormLimit';
import { getOwnUser } from '../shared/ownUser';
import {
  kilometricAllowParamReducer,
  searchKilometricAllowParamApi,
  updateExpenseDate,
} from './kilometricAllowParamSlice';

const AllowancePicker = createRecordPicker<ServerRecord, { idList: number[] }>({
  place: kilometricAllowParamReducer.places.kilometricAllowParamList,
  display: displayItemName,
  title: 'Hr_KilometricAllowParam',
  useSearch: ({ idList }) => ({ idList }),
});

/** All are days as YYYY-MM-DD. */
const isValidOn =
  (date: string) =>
  ({ startDate, endDate }: LooseRecord) =>
    (startDate == null || startDate <= date) && (endDate == null || date <= endDate);

/** Ids of what the user's vehicles of that day are paid by. */
function useAllowances({ objectState }: InForm): number[] {
  const vehicles = useSelector(
    (state): LooseRecord[] | undefined => getOwnUser(state).employee?.employeeVehicleList,
  );
  const storedDate = useSelector((state) => state.kilometricAllowParam.expenseDate);
  // The store gets the form's date a drawing late, and the former day's allowance would be taken.
  const date: string | null | undefined = objectState ? objectState.expenseDate : storedDate;
  return useMemo(() => {
    const usable = date ? (vehicles ?? []).filter(isValidOn(date)) : [];
    const ids = usable.map(({ kilometricAllowParam }) => kilometricAllowParam?.id);
    return [...new Set(ids.filter((id) => id != null))];
  }, [vehicles, date]);
}

/** Offers what the user's vehicles are paid by, and takes it where there is no choice. */
export function KilometricAllowParamSearchBar({
  objectState,
  ...picker
}: RecordSearchBarProps<ServerRecord> & InForm) {
  useFormLimit({ objectState }, 'expenseDate', updateExpenseDate);
  const idList = useAllowances({ objectState });
  const { defaultValue, onChange } = picker;

  const findOnly = useCallback(
    async () => (await searchKilometricAllowParamApi({ idList }))?.data?.data?.[0] ?? null,
    [idList],
  );
  const isOpen = defaultValue == null && !picker.readonly;
  const { answer: only, isAsking } = useAnswer<ServerRecord | null>(
    isOpen && idList.length === 1 ? findOnly : null,
  );
  const noteProposal = useProposalNote();
  useEffect(() => {
    if (!isOpen || !only) return;
    onChange?.(only);
    noteProposal('kilometricAllowParam');
  }, [isOpen, only, onChange, noteProposal]);
  // Who saves right after a change of the date is paid by the vehicle of that day, too. No way is saved
  // without its cities: until they are there, the search is nothing that its user could lose.
  useFieldWork(
    isAsking &&
      objectState?.toCity &&
      (async () => {
        const found = await findOnly();
        if (found) onChange?.(found);
      }),
  );

  return <AllowancePicker {...picker} idList={idList} />;
}
