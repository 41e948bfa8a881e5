import { useEffect, useState } from 'react';
import { apiProviderConfig } from '../server/ApiProviderConfig';

export function useSessionExpired() {
  const [sessionExpired, setSessionExpired] = useState<boolean>();

  useEffect(() => {
    apiProviderConfig.register(setSessionExpired);
  }, []);

  return { sessionExpired };
}
