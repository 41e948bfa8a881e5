/*
 * Lets the user choose a language and writes the choice to the user's record on the server. The
 * languages, the user and the record's version come from the store, while usePressedValue stands
 * between the stored choice and the one just pressed.
 */
import { Picker } from '@yav/ui';
import { usePressedValue } from '../store/usePressedValue';
import { useSelector } from '../store/useSelector';
import { writeInTurn } from '../store/writeInTurn';
import { useTranslator } from '../translations/useTranslator';
import { USER_MODEL } from './userAreaApi';
import { updateActiveUser } from './userSlice';

export function LanguagePicker() {
  const I18n = useTranslator();
  const localizationList = useSelector((state) => state.localization.localizationList);
  const id = useSelector((state) => state.user.user.id);
  const version = useSelector((state) => state.user.user.version);
  const localizationId = useSelector((state) => state.user.user.localization?.id);
  // The update carries the version that writeInTurn hands over rather than the one of this render,
  // which an earlier write to the same record may have outdated.
  const { shown, press } = usePressedValue(localizationId, (newId) =>
    writeInTurn(USER_MODEL, { id: id!, version }, (newest) =>
      updateActiveUser({ id: id!, localization: { id: newId }, version: newest.version }),
    ),
  );

  return (
    <Picker
      title={I18n.t('User_Language')}
      listItems={localizationList}
      labelField="name"
      valueField="id"
      emptyValue={false}
      defaultValue={shown}
      onValueChange={press}
      isScrollViewContainer
      translator={I18n.t}
    />
  );
}
