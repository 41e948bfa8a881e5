import type { ModuleCompatibility } from '../modules/Module';
import { checkNullString, formatVersionString } from '../values/texts';
import { isModuleNotFound } from './isModuleNotFound';

const toNumber = (version?: string) => formatVersionString(version) ?? 0;

/** True when the server lacks the module, or has a version that this menu can't work with. */
export function isMenuIncompatible(compatibility?: ModuleCompatibility | null): boolean {
  if (compatibility == null) return false;
  if (isModuleNotFound(compatibility)) return true;

  const { moduleVersion, downToVersion, upToVersion } = compatibility;
  const version = toNumber(moduleVersion);
  const isTooOld = !checkNullString(downToVersion) && version < toNumber(downToVersion);
  const isTooNew = !checkNullString(upToVersion) && version >= toNumber(upToVersion);
  return isTooOld || isTooNew;
}
