import type { ModuleCompatibility } from '../modules/Module';
import type { TextTranslator } from '../translations/useTranslator';
import { formatCompatibilityToDisplay } from './formatCompatibilityToDisplay';
import { isMenuIncompatible } from './isMenuIncompatible';
import { isModuleNotFound } from './isModuleNotFound';

const WARNINGS = {
  short: { notFound: 'Base_Compatibility_NotFound', outOfBounds: 'Base_Compatibility_Error' },
  detailed: {
    notFound: 'Base_Compatibility_NotFoundDetails',
    outOfBounds: 'Base_Compatibility_ErrorDetails',
  },
} as const;

/** Why the server doesn't allow a module or a menu; null when it does. */
export function getCompatibilityWarning(
  compatibility: ModuleCompatibility | null | undefined,
  I18n: Pick<TextTranslator, 't'>,
  length: keyof typeof WARNINGS,
): string | null {
  if (!isMenuIncompatible(compatibility)) return null;

  const { notFound, outOfBounds } = WARNINGS[length];
  return I18n.t(isModuleNotFound(compatibility) ? notFound : outOfBounds, {
    compatibility: formatCompatibilityToDisplay(compatibility),
  });
}
