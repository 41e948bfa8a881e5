import { useCallback, useState } from 'react';
import { useNavigation } from '../screens/useNavigation';

const getId = ({ id }: { id: number }) => id;

/**
 * For a list that opens its records on a screen of their own, which takes the record's id, or what
 * `getParam` (it must keep its identity) makes of the record, as its `param`. `openings` counts them: given to the
 * list as `searchNavigate`, it empties the search after each.
 */
export function useRecordOpening(
  screenName: string,
  param: string,
  getParam: (record: any) => unknown = getId,
) {
  const navigation = useNavigation();
  const [openings, setOpenings] = useState(0);

  const openRecord = useCallback(
    (record: { id: number } | null | undefined) => {
      if (!record) return;
      setOpenings((count) => count + 1);
      navigation.navigate(screenName, { [param]: getParam(record) });
    },
    [navigation, screenName, param, getParam],
  );

  return { openRecord, openings };
}
