// Configuration, touches, animation
export { animationUtil } from './config/animationUtil';
export { ConfigProvider, useConfig } from './config/ConfigProvider';
export {
  OUTSIDE_INDICATOR,
  OutsideAlerterProvider,
  useClickOutside,
} from './config/OutsideAlerterProvider';
export type {
  BlockInteractionAction,
  BlockInteractionConfig,
  UiConfig,
  UiConfigSetters,
} from './config/UiConfig';
// Themes
export type { ThemeColorsConfig } from './theme/getActiveTheme';
export type { Color, Theme, ThemeColors } from './theme/ThemeColors';
export { ThemeProvider, type ThemeState, useTheme, useThemeColor } from './theme/ThemeProvider';
export { colorBlindTheme, lightTheme, purpleTheme } from './theme/themes';
export {
  useWritingStyle,
  useWritingType,
  WritingThemeProvider,
  type WritingType,
} from './theme/WritingThemeProvider';
export { type WritingStyles, type WritingTheme, writingDefaultTheme } from './theme/writingThemes';
// Utilities
export { getReadableColor, hexToRgb } from './utils/colors';
export { deepCopy } from './utils/deepCopy';
export { File } from './utils/File';
export { getCommonStyles } from './utils/getCommonStyles';
export { getFromList, getItemsFromList, indexOfElement, replace } from './utils/lists';
export {
  formatNumber,
  getIntegerPart,
  isHalf,
  roundHalf,
  roundInteger,
  unformatNumber,
} from './utils/numbers';
export { capitalizeFirstLetter, checkNullString, sliceString, splitInTwo } from './utils/strings';
export { useDigitFormat, usePriceFormat } from './utils/useDigitFormat';
