import { createContext, type ReactNode } from 'react';
import type { ModuleScreen } from '../modules/Module';

/** Every screen of the app, by its key, and their registrations, which all stacks share. */
export const ScreensContext = createContext<{
  screens: Record<string, ModuleScreen>;
  stackScreens: ReactNode;
}>({ screens: {}, stackScreens: null });
