import { useLayoutEffect, useState } from 'react';
import type { ScreenContext } from '../screens/ScreenContext';
import { type ActiveScreenReport, activeScreenProvider } from './activeScreenProvider';
import type { GlobalTool } from './addToolDefaultValues';

export type ActiveScreen = { name?: string; context?: ScreenContext; tools: GlobalTool[] };

/** Follows the screen in front of the user, from the next report on. */
export function useActiveScreen(): ActiveScreen {
  const [activeScreen, setActiveScreen] = useState<ActiveScreen>({ tools: [] });

  useLayoutEffect(() => {
    const handleReport = ({ screenName, screenContext, registeredTools }: ActiveScreenReport) =>
      setActiveScreen({ name: screenName, context: screenContext, tools: registeredTools });

    activeScreenProvider.registerCallback(handleReport);
    return () => activeScreenProvider.unregisterCallback(handleReport);
  }, []);

  return activeScreen;
}
