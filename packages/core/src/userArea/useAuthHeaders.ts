/*
 * Gathers the header actions and bands of the user area behind one hook call.
 */
import { useAuthHeaderBands } from './useAuthHeaderBands';
import { useLoaderHeaderBand } from './useLoaderHeaderBand';
import { useUserProfileActions } from './useUserProfileActions';

export function useAuthHeaders() {
  useUserProfileActions();
  useAuthHeaderBands();
  useLoaderHeaderBand();
}
