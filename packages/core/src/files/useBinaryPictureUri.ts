import { useCallback } from 'react';
import { useSelector } from '../store/useSelector';
import type { ImageSource } from './useMetafileUri';

/** Gives a function that finds the address of the picture that a record holds itself. */
export function useBinaryPictureUri() {
  const baseUrl = useSelector<string | null>((state) => state.auth.baseUrl);
  return useCallback(
    (
      id?: number | string | null,
      version?: number | string | null,
      model?: string | null,
    ): ImageSource | undefined =>
      id == null || version == null || !model
        ? undefined
        : {
            uri: `${baseUrl}ws/rest/${model}/${id}/picture/download?v=${version}&parentId=${id}&parentModel=${model}&image=true`,
          },
    [baseUrl],
  );
}
