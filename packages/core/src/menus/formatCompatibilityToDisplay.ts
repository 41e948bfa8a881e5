import type { ModuleCompatibility } from '../modules/Module';

export const formatCompatibilityToDisplay = (
  compatibility?: ModuleCompatibility | null,
): ModuleCompatibility => ({
  ...compatibility,
  downToVersion: compatibility?.downToVersion ?? '-',
  upToVersion: compatibility?.upToVersion ?? '-',
});
