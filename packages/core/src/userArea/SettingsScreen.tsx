/*
 * Lays out the settings: pickers for language and theme where there is something to choose, the
 * switches, whatever a caller adds as children, and the buttons that upload to the server. The
 * version and the server's address stand in a footer below the scrolled part. Each picker or
 * switch reads and writes its own state, so the screen only decides what is shown.
 */
import { HorizontalRule, Screen, ScrollView, Text, useTheme } from '@yav/ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsAdmin } from '../permissions/useIsAdmin';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import { LanguagePicker } from './LanguagePicker';
import { NavigationToolsButton } from './NavigationToolsButton';
import { SettingsSwitches } from './SettingsSwitches';
import { ThemePicker } from './ThemePicker';
import { TranslationsButton } from './TranslationsButton';
import { useStorageUpdater } from './useStorageUpdater';

/**
 * Rendered outside the ScrollView, so it stays in view however long the settings are. The address
 * is held to one line to keep the footer's height steady.
 */
function ConnectionFooter() {
  const I18n = useTranslator();
  const appVersion = useSelector((state) => state.auth.appVersion);
  const baseUrl = useSelector((state) => state.auth.baseUrl);

  return (
    <View style={styles.footer}>
      <Text writingType="details">{I18n.t('Base_Version', { appVersion })}</Text>
      <Text writingType="details">{`${I18n.t('Base_ConnectedOn')}:`}</Text>
      <Text writingType="details" numberOfLines={1}>
        {baseUrl}
      </Text>
    </View>
  );
}

type SettingsScreenProps = {
  /** Shown below the switches. */
  children?: ReactNode;
};

/**
 * The two upload buttons hide themselves from users who are not administrators, through
 * UploadButton. Only the rule above them needs the check here, as it would otherwise be left
 * standing with nothing below it.
 */
export function SettingsScreen({ children }: SettingsScreenProps) {
  const { themes, isColorBlind } = useTheme();
  const isAdmin = useIsAdmin();
  // With a single language there is nothing to pick. The selector returns a boolean, so a reloaded
  // list renders the screen again only if the answer changes.
  const hasLanguages = useSelector((state) => state.localization.localizationList.length > 1);
  // The theme picker is left out in colour-blind mode, and also when there is exactly one theme.
  const hasThemes = !isColorBlind && themes.length !== 1;

  // Called for its effect alone: it runs for as long as this screen is mounted.
  useStorageUpdater();

  return (
    <Screen removeSpaceOnTop>
      <ScrollView style={styles.content}>
        {hasLanguages && <LanguagePicker />}
        {hasThemes && <ThemePicker />}
        {(hasLanguages || hasThemes) && <HorizontalRule style={styles.rule} />}
        <SettingsSwitches />
        {children}
        {isAdmin && <HorizontalRule style={styles.rule} />}
        <TranslationsButton />
        <NavigationToolsButton />
      </ScrollView>
      <ConnectionFooter />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  rule: { width: '25%', marginVertical: 12 },
  footer: { alignItems: 'center', paddingVertical: 8, paddingHorizontal: 16 },
});
