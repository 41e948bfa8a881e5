import { useCallback } from 'react';
import { useSelector } from '../store/useSelector';
import type { ImageSource } from './useMetafileUri';

/** Gives a function that finds the address of the image that a record holds itself. */
export function useBinaryImageUri() {
  const baseUrl = useSelector<string | null>((state) => state.auth.baseUrl);
  return useCallback(
    (
      id?: number | string | null,
      version?: number | string | null,
      model?: string | null,
    ): ImageSource | undefined => {
      if (id == null || !model) return undefined;
      const source = version == null ? '' : `v=${version}&parentId=${id}&parentModel=${model}&`;
      return { uri: `${baseUrl}ws/rest/${model}/${id}/image/download?${source}image=true` };
    },
    [baseUrl],
  );
}
