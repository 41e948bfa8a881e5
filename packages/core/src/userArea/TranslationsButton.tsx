/*
 * Uploads the texts of the user's language and shows the server's answer as a toast. The two
 * halves meet in the store: the upload is dispatched from the button, and the effect waits for a
 * message to appear in the config state.
 */
import { useEffect } from 'react';
import { showToastMessage } from '../device/showToastMessage';
import { selectLanguage } from '../languages/selectLanguage';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { getTranslations } from '../translations/getTranslations';
import { useTranslator } from '../translations/useTranslator';
import { clearMessage, uploadTranslations } from './configSlice';
import { UploadButton } from './UploadButton';

/** Sends the app's texts in the user's language, for the server to offer them to translators. */
export function TranslationsButton() {
  const dispatch = useDispatch();
  const I18n = useTranslator();
  const { localization, language } = useSelector(selectLanguage);
  const message = useSelector((state) => state.config.message);

  // Clearing the message runs the effect once more, which then stops at the first line. Without
  // it, a second upload answered with the same words would leave the state unchanged and show no
  // toast.
  useEffect(() => {
    if (!message) return;
    showToastMessage({ type: 'success', position: 'bottom', text1: message, text2: '' });
    dispatch(clearMessage());
  }, [dispatch, message]);

  // Does nothing until both codes are known. The texts are gathered at the press, so tables added
  // since the last render are included.
  const upload = async () => {
    if (!localization || !language) return;
    await dispatch(uploadTranslations({ language, translations: getTranslations(localization) }));
  };

  return <UploadButton title={I18n.t('User_SendTranslations')} upload={upload} />;
}
