/*
 * Maps the two values of a visit's `isValidated` to their colours, and builds from them the chips
 * that filter the visits.
 */
import type { TextTranslator } from '@yav/core';
import type { Color, ThemeColors } from '@yav/ui';

const status = { Planned: false, Validated: true } as const;

/** How far a visit is: the values of its `isValidated`. */
export const TourLineType = {
  status,

  // Compared strictly, so `undefined` or `null` matches neither: it logs a warning and gives no
  // colour.
  getBorderColor(value: unknown, colors: ThemeColors): Color | undefined {
    if (value === status.Validated) return colors.successColor;
    if (value === status.Planned) return colors.secondaryColor;
    console.warn(`Status provided with value ${value} is not supported by tour Line`);
  },

  // Planned comes first. The key is the boolean itself, ready to be used as the filter's value.
  getStatusList: (colors: ThemeColors, { t }: Pick<TextTranslator, 't'>) =>
    (['Planned', 'Validated'] as const).map((name) => ({
      title: t(`Crm_Status_${name}`),
      color: TourLineType.getBorderColor(status[name], colors),
      key: status[name],
    })),
};
