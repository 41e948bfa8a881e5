import { Picker } from '@yav/ui';
import { useState } from 'react';
import { useDispatch } from '../store/useDispatch';
import { useSaveOnce } from '../store/useSaveOnce';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import { updateActiveUser } from './userSlice';

export function LanguagePicker() {
  const dispatch = useDispatch();
  const I18n = useTranslator();
  const localizationList = useSelector((state) => state.localization.localizationList);
  const id = useSelector((state) => state.user.user.id);
  const version = useSelector((state) => state.user.user.version);
  const localizationId = useSelector((state) => state.user.user.localization?.id);
  const [changeCount, setChangeCount] = useState(0);

  const { save } = useSaveOnce((newId: number) =>
    dispatch(updateActiveUser({ id: id!, localization: { id: newId }, version })),
  );

  const handleChange = async (newId: number) => {
    await save(newId);
    setChangeCount((count) => count + 1);
  };

  return (
    <Picker
      // A picker keeps the choice made in it; a new one shows the language that the server kept.
      key={changeCount}
      title={I18n.t('User_Language')}
      listItems={localizationList}
      labelField="name"
      valueField="id"
      emptyValue={false}
      defaultValue={localizationId}
      onValueChange={handleChange}
      isScrollViewContainer
      translator={I18n.t}
    />
  );
}
