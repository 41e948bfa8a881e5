// Configuration, touches, animation
export { animationUtil } from './config/animationUtil';
export { ConfigProvider } from './config/ConfigProvider';
export { OutsideAlerterProvider } from './config/OutsideAlerterProvider';
export type {
  BlockInteractionAction,
  BlockInteractionConfig,
  UiConfig,
  UiConfigSetters,
} from './config/UiConfig';
export { OUTSIDE_INDICATOR, useClickOutside } from './config/useClickOutside';
export { useConfig } from './config/useConfig';
// Themes
export type { Color } from './theme/Color';
export type { ThemeColorsConfig } from './theme/getActiveTheme';
export type { Theme } from './theme/Theme';
export type { ThemeColors } from './theme/ThemeColors';
export { ThemeProvider, type ThemeState } from './theme/ThemeProvider';
export { colorBlindTheme, lightTheme, purpleTheme } from './theme/themes';
export { useTheme } from './theme/useTheme';
export { useThemeColor } from './theme/useThemeColor';
export { useWritingStyle } from './theme/useWritingStyle';
export { useWritingType, type WritingType } from './theme/useWritingType';
export { WritingThemeProvider } from './theme/WritingThemeProvider';
export { type WritingStyles, type WritingTheme, writingDefaultTheme } from './theme/writingThemes';
// Utilities
export { capitalizeFirstLetter } from './utils/capitalizeFirstLetter';
export { checkNullString } from './utils/checkNullString';
export { deepCopy } from './utils/deepCopy';
export { File } from './utils/File';
export { formatNumber } from './utils/formatNumber';
export { getCommonStyles } from './utils/getCommonStyles';
export { getFromList } from './utils/getFromList';
export { getIntegerPart } from './utils/getIntegerPart';
export { getItemsFromList } from './utils/getItemsFromList';
export { getReadableColor } from './utils/getReadableColor';
export { hexToRgb } from './utils/hexToRgb';
export { indexOfElement } from './utils/indexOfElement';
export { isHalf } from './utils/isHalf';
export { replace } from './utils/replace';
export { roundHalf } from './utils/roundHalf';
export { roundInteger } from './utils/roundInteger';
export { sliceString } from './utils/sliceString';
export { splitInTwo } from './utils/splitInTwo';
export type { Translator } from './utils/Translator';
export { unformatNumber } from './utils/unformatNumber';
export { useDigitFormat } from './utils/useDigitFormat';
export { usePriceFormat } from './utils/usePriceFormat';
