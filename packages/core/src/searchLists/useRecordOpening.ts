import { useCallback } from 'react';
import { type RecordOpening, uncheckedScreen } from '../screens/ScreenParams';
import { useNavigation } from '../screens/useNavigation';

/** Opens records on a screen of their own. `opening` must keep its identity. */
export function useRecordOpening<T extends { id: number }>(opening: RecordOpening<T>) {
  const navigation = useNavigation();
  const openRecord = useCallback(
    (record: T | null | undefined) => {
      if (!record) return;
      const params =
        'getParams' in opening ? opening.getParams(record) : { [opening.param]: record.id };
      navigation.navigate(uncheckedScreen(opening.screen), params);
    },
    [navigation, opening],
  );
  return { openRecord };
}
