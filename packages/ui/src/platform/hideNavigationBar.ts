import { setVisibilityAsync } from 'expo-navigation-bar';

/** Screens work with the system's bar shown as well: a refusal changes nothing. */
export function hideNavigationBar(): void {
  setVisibilityAsync('hidden').catch(() => {});
}
