import { useSyncExternalStore } from 'react';
import type { ScreenContext } from '../screens/ScreenContext';
import { activeScreenProvider } from './activeScreenProvider';
import type { GlobalTool } from './addToolDefaultValues';

type ActiveScreen = { name?: string; context?: ScreenContext; tools: GlobalTool[] };

/** Follows the screen in front of the user. */
export function useActiveScreen(): ActiveScreen {
  const { screenName, screenContext, registeredTools } = useSyncExternalStore(
    activeScreenProvider.registerCallback,
    activeScreenProvider.getReport,
  );
  return { name: screenName, context: screenContext, tools: registeredTools };
}
