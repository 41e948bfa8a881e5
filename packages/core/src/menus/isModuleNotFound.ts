import type { ModuleCompatibility } from '../modules/Module';

export const isModuleNotFound = (compatibility?: ModuleCompatibility | null): boolean =>
  !compatibility?.moduleVersion;
