import {
  type RecordListTable,
  type ServerRecord,
  SwitchedListScreen,
  type TextKey,
  useDispatch,
  useStoredList,
} from '@yav/core';
import { NumberBubble, useThemeColor } from '@yav/ui';
import { useCallback, useMemo } from 'react';
import { useOwnUser } from './ownUser';
import { useIsValidator } from './useIsValidator';
import { useUserAsOwner } from './useUserAsOwner';

type ReportList = { title: TextKey; table: RecordListTable<ServerRecord> };

type ReportListScreenProps = {
  /** Searched by `userId`, which owns it. */
  own: ReportList;
  /** Searched by the whole `user`. */
  toValidate: ReportList;
  /** False in a company that validates none. */
  isValidated?: boolean;
  /** Another one reads the shown list again. */
  occasion: unknown;
};

/** The user's own reports and, for who has them to validate, those that wait for him. */
export function ReportListScreen({
  own,
  toValidate,
  isValidated = true,
  occasion,
}: ReportListScreenProps) {
  const dispatch = useDispatch();
  const { cautionColor } = useThemeColor();
  const user = useOwnUser();
  const isValidator = useIsValidator() && isValidated;
  const { place } = toValidate.table;
  const { total = 0 } = useStoredList(place);
  const owner = useUserAsOwner();
  const badge = useMemo(
    () => <NumberBubble number={total} color={cautionColor} />,
    [total, cautionColor],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: what has been written changes the number.
  const readBadge = useCallback(() => {
    dispatch(place.search({ user, page: 0 }));
  }, [dispatch, place, user, occasion]);

  return (
    <SwitchedListScreen
      lists={[
        { ...own, owner, occasion },
        isValidator ? { ...toValidate, search: { user }, badge, readBadge, occasion } : undefined,
      ]}
    />
  );
}
