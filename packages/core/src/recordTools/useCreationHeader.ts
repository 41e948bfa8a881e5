import { useThemeColor } from '@yav/ui';
import { useHeaderAction } from '../header/useHeaderAction';
import { usePermitted } from '../permissions/usePermitted';
import { type ScreenArguments, type ScreenName, uncheckedScreen } from '../screens/ScreenParams';
import { useNavigation } from '../screens/useNavigation';
import type { StoreState } from '../store/StoreState';
import { useDispatch } from '../store/useDispatch';
import type { TextKey } from '../translations/TextTable';

/** The screen that creates a record, and its parameters, read at the press. */
type CreationScreen = {
  [Name in ScreenName]: {
    screen: Name;
    getParams?: (state: StoreState) => ScreenArguments<Name>[0];
  };
}[ScreenName];

/** Where the "+" creates the record by itself, or opens something on the same screen. */
type CreationPress = { onPress: () => unknown; screen?: undefined };

type CreationHeader = (CreationScreen | CreationPress) & {
  key: string;
  title: TextKey;
  /**
   * Class name of the record that is created: who may not create one isn't offered it. Absent where
   * everybody is.
   */
  model?: string;
  /** A further reason not to offer it. */
  isHidden?: boolean;
  /** While the server is creating one. */
  isBusy?: boolean;
};

/** Gives the header of a list screen its "+". */
export function useCreationHeader(actionID: string, header: CreationHeader) {
  const { key, title, model, isHidden = false, isBusy = false } = header;
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const iconColor = useThemeColor().primaryColor.background;
  const { canCreate } = usePermitted({ modelName: model });
  const isOffered = (model === undefined || canCreate) && !isHidden;

  const openScreen = (_: unknown, getState: () => StoreState) =>
    header.screen &&
    navigation.navigate(uncheckedScreen(header.screen), header.getParams?.(getState()));
  useHeaderAction(actionID, {
    key,
    iconName: 'plus-lg',
    iconColor,
    title,
    hideIf: !isOffered,
    disableIf: isBusy,
    showInHeader: true,
    onPress: () => (header.screen === undefined ? header.onPress() : dispatch(openScreen)),
  });
}
