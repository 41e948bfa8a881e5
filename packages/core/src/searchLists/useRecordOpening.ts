import { useCallback, useState } from 'react';
import { type RecordOpening, uncheckedScreen } from '../screens/ScreenParams';
import { useNavigation } from '../screens/useNavigation';

function getOpeningParams<T extends { id: number }>(opening: RecordOpening<T>, record: T): object {
  if ('getParams' in opening) return opening.getParams(record) ?? {};
  const { param, getParam } = opening;
  return { [param]: getParam ? getParam(record) : record.id };
}

/**
 * For a list that opens its records on a screen of their own. `opening` must keep its identity.
 * `openings` counts them: given to the list as `searchNavigate`, it empties the search after each.
 */
export function useRecordOpening<T extends { id: number }>(opening: RecordOpening<T>) {
  const navigation = useNavigation();
  const [openings, setOpenings] = useState(0);

  const openRecord = useCallback(
    (record: T | null | undefined) => {
      if (!record) return;
      setOpenings((count) => count + 1);
      navigation.navigate(uncheckedScreen(opening.screen), getOpeningParams(opening, record));
    },
    [navigation, opening],
  );

  return { openRecord, openings };
}
