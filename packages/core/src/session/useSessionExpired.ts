import { useSyncExternalStore } from 'react';
import { apiProviderConfig } from '../server/ApiProviderConfig';

export const useSessionExpired = () => ({
  sessionExpired: useSyncExternalStore(
    apiProviderConfig.register,
    apiProviderConfig.getSessionExpired,
  ),
});
