import { useMemo } from 'react';
import { useSelector } from '../store/useSelector';
import type { FileSession } from './FileSession';

export function useFileSession(): FileSession {
  const baseUrl = useSelector<string | null>((state) => state.auth.baseUrl);
  const token = useSelector<string | null>((state) => state.auth.token);
  const jsessionId = useSelector<string | null>((state) => state.auth.jsessionId);
  return useMemo(() => ({ baseUrl, token, jsessionId }), [baseUrl, token, jsessionId]);
}
