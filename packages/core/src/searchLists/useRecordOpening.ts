import { useCallback, useState } from 'react';
import { useNavigation } from '../navigation/useNavigation';

/**
 * For a list that opens its records on a screen of their own. `openings` counts them: given to the
 * list as `searchNavigate`, it empties the search after each.
 */
export function useRecordOpening(screenName: string, idParam: string) {
  const navigation = useNavigation();
  const [openings, setOpenings] = useState(0);

  const openRecord = useCallback(
    (record: { id: number } | null) => {
      if (!record) return;
      setOpenings((count) => count + 1);
      navigation.navigate(screenName, { [idParam]: record.id });
    },
    [navigation, screenName, idParam],
  );

  return { openRecord, openings };
}
