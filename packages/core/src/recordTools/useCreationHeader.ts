import { useThemeColor } from '@yav/ui';
import { useEffect, useRef } from 'react';
import { headerActionsProvider } from '../header/HeaderActionsProvider';
import { usePermitted } from '../permissions/usePermitted';
import { type ScreenArguments, type ScreenName, uncheckedScreen } from '../screens/ScreenParams';
import { useNavigation } from '../screens/useNavigation';
import type { StoreState } from '../store/StoreState';
import { useDispatch } from '../store/useDispatch';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';

/** The screen that creates a record, and its parameters, read at the press. */
type CreationScreen = {
  [Name in ScreenName]: {
    screen: Name;
    getParams?: (state: StoreState) => ScreenArguments<Name>[0];
  };
}[ScreenName];

type CreationHeader = CreationScreen & {
  key: string;
  title: TextKey;
  /**
   * Class name of the record that is created: who may not create one isn't offered it. Absent where
   * everybody is.
   */
  model?: string;
  /** A further reason not to offer it. */
  isHidden?: boolean;
};

/** Gives the header of a list screen its "+". */
export function useCreationHeader(
  actionID: string,
  { key, title, model, screen, getParams, isHidden = false }: CreationHeader,
) {
  const I18n = useTranslator();
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const iconColor = useThemeColor().primaryColor.background;
  const { canCreate } = usePermitted({ modelName: model });
  const isOffered = (model === undefined || canCreate) && !isHidden;
  const readParams = useRef(getParams);
  useEffect(() => {
    readParams.current = getParams;
  });

  useEffect(() => {
    const openScreen = (_: unknown, getState: () => StoreState) =>
      navigation.navigate(uncheckedScreen(screen), readParams.current?.(getState()));

    headerActionsProvider.registerModel(actionID, {
      actions: [
        {
          key,
          order: 10,
          iconName: 'plus-lg',
          iconColor,
          title: I18n.t(title),
          hideIf: !isOffered,
          showInHeader: true,
          onPress: () => dispatch(openScreen),
        },
      ],
    });
  }, [I18n, navigation, dispatch, iconColor, actionID, key, title, screen, isOffered]);
}
