import { useEffect, useRef } from 'react';
import { registerTypes } from '../selections/selectionProvider';
import { renewConfig } from '../store/appConfigSlice';
import { useDispatch } from '../store/useDispatch';
import { useLanguageChanges } from '../translations/answerLanguage';

/** The server names shortcuts and selections in the user's language: another one, other names. */
export function useRenewedTexts(): void {
  const dispatch = useDispatch();
  const languageChanges = useLanguageChanges();
  const namedIn = useRef(languageChanges);

  useEffect(() => {
    if (namedIn.current === languageChanges) return;
    namedIn.current = languageChanges;
    dispatch(renewConfig(['AppMobileSettings']));
    registerTypes();
  }, [dispatch, languageChanges]);
}
