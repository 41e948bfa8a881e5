/*
 * Describes the config that ConfigContext carries: its fields, the setters that change them and
 * the values it starts from. The setters' names serve as action types too, so both the messages in
 * ConfigProvider and the changes in configReducer need an entry for each.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { Color } from '../theme/Color';

type BlockInteractionAction = {
  iconName?: string;
  title?: string;
  color?: Color | null;
  onPress: () => void;
};

type BlockInteractionConfig = {
  visible: boolean;
  message: string;
  actionItems?: BlockInteractionAction[];
  style?: StyleProp<ViewStyle>;
};

/** The switches and numbers that components obey while the app runs. */
export type UiConfig = {
  showFilter: boolean;
  hideVirtualKeyboard: boolean;
  showActivityIndicator: boolean;
  showSubtitles: boolean;
  showToolbox: boolean;
  headerHeight: number;
  blockInteractionConfig: BlockInteractionConfig;
  nbDecimalDigitForQty: number;
  nbDecimalDigitForUnitPrice: number;
  isScrollEnabled: boolean;
};

export type UiConfigSetters = {
  setFilterConfig: (showFilter: boolean) => void;
  toggleFilterConfig: () => void;
  setVirtualKeyboardConfig: (hideVirtualKeyboard: boolean) => void;
  toggleVirtualKeyboardConfig: () => void;
  setShowSubtitles: (showSubtitles: boolean) => void;
  setShowToolbox: (showToolbox: boolean) => void;
  setActivityIndicator: (showActivityIndicator: boolean) => void;
  setHeaderHeight: (headerHeight: number) => void;
  /**
   * Replaces the whole object without merging: a config passed without actionItems drops the
   * former ones.
   */
  setBlockInteractionConfig: (blockInteractionConfig: BlockInteractionConfig) => void;
  setNbDecimalDigitForQty: (nbDecimalDigitForQty: number) => void;
  setNbDecimalDigitForUnitPrice: (nbDecimalDigitForUnitPrice: number) => void;
  setIsScrollEnabled: (isScrollEnabled: boolean) => void;
};

/**
 * Serves as the context's value without a provider and as the base of the provider's first state.
 * The first toggleFilterConfig therefore hides the filter, while the first
 * toggleVirtualKeyboardConfig turns hideVirtualKeyboard to true.
 */
export const defaultUiConfig: UiConfig = {
  showFilter: true,
  hideVirtualKeyboard: false,
  showActivityIndicator: false,
  showSubtitles: false,
  showToolbox: false,
  headerHeight: 60,
  blockInteractionConfig: { visible: false, message: '', actionItems: [] },
  nbDecimalDigitForQty: 2,
  nbDecimalDigitForUnitPrice: 2,
  isScrollEnabled: true,
};
