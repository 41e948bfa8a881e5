export { ActionCard } from './actions/ActionCard';
export type { ActionCardAction } from './actions/actionSlots';
export { DraggableWrapper } from './actions/DraggableWrapper';
export { FloatingButton, type FloatingButtonAction } from './actions/FloatingButton';
export { InfoButton } from './actions/InfoButton';
export { ToggleButton } from './actions/ToggleButton';
export { Button } from './buttons/Button';
export { ButtonRow } from './buttons/ButtonRow';
export { CardIconButton } from './buttons/CardIconButton';
export { Chip } from './buttons/Chip';
export { CircleButton } from './buttons/CircleButton';
export { RightIconButton } from './buttons/RightIconButton';
export { ToggleSwitch } from './buttons/ToggleSwitch';
export { AttachmentCard } from './cards/AttachmentCard';
export { ClearableCard } from './cards/ClearableCard';
export { DropdownCard } from './cards/DropdownCard';
export { DropdownMenu } from './cards/DropdownMenu';
export { FromTo } from './cards/FromTo';
export { HalfLabelCard } from './cards/HalfLabelCard';
export { MovementIndicationCard } from './cards/MovementIndicationCard';
export { NotesCard } from './cards/NotesCard';
export { PanelTabs } from './cards/PanelTabs';
export { SwitchCard } from './cards/SwitchCard';
export { ViewAllContainer } from './cards/ViewAllContainer';
export { BarChart } from './charts/BarChart';
export { Chart } from './charts/Chart';
export type { ChartDataset, ChartPoint } from './charts/ChartPoint';
export { ChartRender } from './charts/ChartRender';
export { IndicatorChart } from './charts/IndicatorChart';
export { LineChart } from './charts/LineChart';
export { PieChart } from './charts/PieChart';
export { animationUtil } from './config/animationUtil';
export { BackContext, useBackButton, useClosedByBack } from './config/BackContext';
export { ConfigProvider } from './config/ConfigProvider';
export { closeKeyboard } from './config/closeKeyboard';
export { OutsideAlerterProvider } from './config/OutsideAlerterProvider';
export { useRevealed } from './config/RevealContext';
export {
  getRestOfTaps,
  getTouchedPoint,
  getTouchTime,
  isSamePoint,
} from './config/touchedPlace';
export type { UiConfig } from './config/UiConfig';
export { OUTSIDE_INDICATOR, useClickOutside } from './config/useClickOutside';
export { useConfig } from './config/useConfig';
export { useTouchOutside } from './config/useTouchOutside';
export { Dashboard, type DashboardGraph, type DashboardLine } from './dashboard/Dashboard';
export { BlockInteractionScreen } from './elements/BlockInteractionScreen';
export { BootstrapIcon } from './elements/BootstrapIcon';
export { Card } from './elements/Card';
export { DottedLine } from './elements/DottedLine';
export { FittedText } from './elements/FittedText';
export { FootPlace } from './elements/FootPlace';
export { followFoot, getFootHeight } from './elements/footPlaces';
export { HorizontalRule } from './elements/HorizontalRule';
export { HtmlInput } from './elements/HtmlInput';
export { Icon } from './elements/Icon';
export { Input } from './elements/Input';
export { KeyboardAvoidingScrollView } from './elements/KeyboardAvoidingScrollView';
export { RadioButton } from './elements/RadioButton';
export { Screen, type ScreenProps } from './elements/Screen';
export { ScrollView } from './elements/ScrollView';
export { Slider } from './elements/Slider';
export { Switch } from './elements/Switch';
export { Text } from './elements/Text';
export { Alert, type AlertButtonConfig } from './feedback/Alert';
export { Badge } from './feedback/Badge';
export { BlockInteractionMessage } from './feedback/BlockInteractionMessage';
export { CardIndicator } from './feedback/CardIndicator';
export { DoubleIcon } from './feedback/DoubleIcon';
export { Image } from './feedback/Image';
export { Label } from './feedback/Label';
export { LabelText } from './feedback/LabelText';
export { LoadingIndicator } from './feedback/LoadingIndicator';
export { WarningCard } from './feedback/WarningCard';
export { DropdownCardSwitch, type DropdownCardSwitchItem } from './header/DropdownCardSwitch';
export { DropdownMenuItem } from './header/DropdownMenuItem';
export { HeaderContainer } from './header/HeaderContainer';
export { Checkbox } from './inputs/Checkbox';
export { EditableInput } from './inputs/EditableInput';
export { FieldRow } from './inputs/FieldRow';
export { FormHtmlInput } from './inputs/FormHtmlInput';
export { FormIncrementInput } from './inputs/FormIncrementInput';
export { FormInput } from './inputs/FormInput';
export { FormSlider } from './inputs/FormSlider';
export { IconInput } from './inputs/IconInput';
export { Increment } from './inputs/Increment';
export { MessageBox } from './inputs/MessageBox';
export { MultiValuePickerButton } from './inputs/MultiValuePickerButton';
export { NumberChevronInput } from './inputs/NumberChevronInput';
export { type FinishText, OpenNumberContext } from './inputs/OpenTextListener';
export { RadioSelect, type RadioSelectItem } from './inputs/RadioSelect';
export { SelectionContainer } from './inputs/SelectionContainer';
export type { GroupBottomSeparator } from './lists/BottomSeparator';
export { CheckboxScrollList } from './lists/CheckboxScrollList';
export type { EditListLine } from './lists/EditListLine';
export { type GridColumn, GridView } from './lists/GridView';
export { GroupByScrollList } from './lists/GroupByScrollList';
export { useRowSight } from './lists/rowSight';
export { ScrollList, type ScrollListProps } from './lists/ScrollList';
export {
  SingleSelectScrollList,
  type SingleSelectScrollListProps,
} from './lists/SingleSelectScrollList';
export { type ScrollListAction, TopActions } from './lists/TopActions';
export type { GroupTopSeparator } from './lists/TopSeparator';
export { ViewAllEditList } from './lists/ViewAllEditList';
export { ObjectCard, type ObjectCardImage, type ObjectCardLayout } from './objectCard/ObjectCard';
export type { ObjectCardBadge, ObjectCardText } from './objectCard/objectCardEntries';
export { afterFrame } from './platform/afterFrame';
export { AutoCompleteSearch, type AutoCompleteSearchProps } from './search/AutoCompleteSearch';
export { SearchBar } from './search/SearchBar';
export type { SearchPageRequest } from './search/SearchPageRequest';
export { ChipSelect, type ChipSelectItem } from './selects/ChipSelect';
export { MultiValuePicker, type MultiValuePickerItem } from './selects/MultiValuePicker';
export { Picker, type PickerProps } from './selects/Picker';
export { BottomBar } from './tabs/BottomBar';
export type { BottomBarItem } from './tabs/bottomBarItems';
export { TabsScreen, type TabsScreenItem } from './tabs/TabsScreen';
export type { Color } from './theme/Color';
export type { ThemeColorsConfig } from './theme/getActiveTheme';
export type { Theme } from './theme/Theme';
export type { ThemeColors } from './theme/ThemeColors';
export { ThemeProvider } from './theme/ThemeProvider';
export { colorBlindTheme, lightTheme, purpleTheme } from './theme/themes';
export { useTheme } from './theme/useTheme';
export { useThemeColor } from './theme/useThemeColor';
export { useWritingStyle } from './theme/useWritingStyle';
export { useWritingType } from './theme/useWritingType';
export { WritingThemeProvider } from './theme/WritingThemeProvider';
export { type WritingStyles, type WritingTheme, writingDefaultTheme } from './theme/writingThemes';
export { TreeView, type TreeViewProps } from './tree/TreeView';
export { getReadableColor, hexToRgb } from './utils/colors';
export { getCommonStyles } from './utils/commonStyles';
export { type DateValue, formatDate, readDate, toDate } from './utils/dates';
export { useDigitFormat, usePriceFormat } from './utils/digitFormats';
export { File } from './utils/files';
export { useFollowingState, useStableCallback } from './utils/hooks';
export { type LazilyLoaded, lazyComponent } from './utils/lazyComponent';
export {
  deepCopy,
  getFromList,
  getItemsFromList,
  hasSameItems,
  indexOfElement,
  replace,
  sortByOrder,
} from './utils/lists';
export {
  addDecimals,
  formatNumber,
  getIntegerPart,
  isHalf,
  readNumber,
  roundHalf,
  roundInteger,
  unformatNumber,
} from './utils/numbers';
export {
  capitalizeFirstLetter,
  checkNullString,
  sliceString,
  splitInTwo,
  type Translator,
} from './utils/texts';
export { NumberBubble } from './values/NumberBubble';
export { StarScore } from './values/StarScore';
export { TextUnit } from './values/TextUnit';
export { TitledValue } from './values/TitledValue';
export { UnorderedList } from './values/UnorderedList';
export { DistributionBar } from './widgets/DistributionBar';
export { DurationInput } from './widgets/DurationInput';
export { ImageBubble } from './widgets/ImageBubble';
export { InfoBubble } from './widgets/InfoBubble';
export { ProgressBar } from './widgets/ProgressBar';
export { QuantityCard } from './widgets/QuantityCard';
export { type TagItem, TagList } from './widgets/TagList';
