import { useCallback } from 'react';
import { useSelector } from '../store/useSelector';
import { META_FILE_MODEL } from './MetaFile';

export type ImageSource = { uri: string };

/** Gives a function that finds the address of a stored picture. */
export function useMetafileUri() {
  const baseUrl = useSelector<string | null>((state) => state.auth.baseUrl);
  return useCallback(
    (id?: number | string | null): ImageSource | undefined =>
      id == null
        ? undefined
        : { uri: `${baseUrl}ws/rest/${META_FILE_MODEL}/${id}/content/download` },
    [baseUrl],
  );
}
