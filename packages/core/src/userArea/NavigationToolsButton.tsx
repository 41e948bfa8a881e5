import { useDispatch } from '../store/useDispatch';
import { useTranslator } from '../translations/useTranslator';
import { uploadNavigationTools } from './configSlice';
import { UploadButton } from './UploadButton';

/** Sends the app's menus and screens, for the server's mobile settings to refer to. */
export function NavigationToolsButton() {
  const dispatch = useDispatch();
  const I18n = useTranslator();

  return (
    <UploadButton
      title={I18n.t('User_SendNavigationInformations')}
      upload={() => dispatch(uploadNavigationTools())}
    />
  );
}
