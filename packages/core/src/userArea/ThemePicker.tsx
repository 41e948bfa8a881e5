/*
 * Lists the themes that useTheme offers and passes the choice to changeTheme. Themes are shown by
 * name but matched by key, so the default is the active theme's key.
 */
import { Picker, useTheme } from '@yav/ui';
import { useTranslator } from '../translations/useTranslator';

export function ThemePicker() {
  const I18n = useTranslator();
  const { themes, activeTheme, changeTheme } = useTheme();

  return (
    <Picker
      title={I18n.t('User_Theme')}
      listItems={themes}
      labelField="name"
      valueField="key"
      emptyValue={false}
      defaultValue={activeTheme.key}
      onValueChange={changeTheme}
      isScrollViewContainer
      translator={I18n.t}
    />
  );
}
