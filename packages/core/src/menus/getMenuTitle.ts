import type { Module, ModuleMenu } from '../modules/Module';
import type { TextTranslator } from '../translations/useTranslator';

export function getMenuTitle(
  item: ModuleMenu | Module,
  { I18n }: { I18n: Pick<TextTranslator, 't'> },
): string | undefined {
  if (item.title) return I18n.t(item.title);
  return 'screen' in item ? item.screen : undefined;
}
