/*
 * Shows one section of the component gallery in one theme, both chosen by the query of the page's
 * address. Two rows of links lead to the other sections and themes, and following one loads the
 * page with a new query. The choice therefore lives in the address and not in React state. The
 * providers around the screen give the samples what they read from context, such as the theme's
 * colors.
 */
import {
  BlockInteractionMessage,
  ConfigProvider,
  colorBlindTheme,
  LoadingIndicator,
  lightTheme,
  OutsideAlerterProvider,
  purpleTheme,
  Screen,
  Text,
  ThemeProvider,
  WritingThemeProvider,
} from '@yav/ui';
import { ScrollView, View } from 'react-native';
import { ActionSection } from './sections/ActionSection';
import { ButtonSection } from './sections/ButtonSection';
import { CardSection } from './sections/CardSection';
import { ChartSection } from './sections/ChartSection';
import { ElementSection } from './sections/ElementSection';
import { FeedbackSection } from './sections/FeedbackSection';
import { HeaderSection } from './sections/HeaderSection';
import { InputSection } from './sections/InputSection';
import { ListSection } from './sections/ListSection';
import { ObjectCardSection } from './sections/ObjectCardSection';
import { SelectSection } from './sections/SelectSection';
import { TabSection } from './sections/TabSection';
import { WidgetSection } from './sections/WidgetSection';

/**
 * The keys serve both as the `section` value in the address and as the texts of the links, in this
 * order. Renaming one breaks addresses that were kept.
 */
const sections = {
  elements: ElementSection,
  feedback: FeedbackSection,
  buttons: ButtonSection,
  cards: CardSection,
  inputs: InputSection,
  lists: ListSection,
  selects: SelectSection,
  widgets: WidgetSection,
  actions: ActionSection,
  header: HeaderSection,
  objectCard: ObjectCardSection,
  tabs: TabSection,
  charts: ChartSection,
};

const themes = [purpleTheme, lightTheme, colorBlindTheme];

/**
 * Both values are written every time, as a query that starts with `?` replaces the whole earlier
 * one. For 'cards' it gives `?section=cards&theme=` and then the theme's key.
 */
const getAddress = (section: string, theme: string) => `?section=${section}&theme=${theme}`;

/**
 * Uses a plain `<a>`, so the gallery runs in a browser and not on a device. The names must differ
 * within a row because they are the React keys.
 */
function Links({ names, getUrl }: { names: string[]; getUrl: (name: string) => string }) {
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 8 }}>
      {names.map((name) => (
        <Text key={name} fontSize={13}>
          <a href={getUrl(name)}>{name}</a>
        </Text>
      ))}
    </View>
  );
}

export function Gallery() {
  const query = new URLSearchParams(window.location.search);
  // An address without a section opens 'elements'.
  const section = (query.get('section') ?? 'elements') as keyof typeof sections;
  // A missing or unknown theme key falls back to the purple theme, so `theme.key` can be read
  // below.
  const theme = themes.find(({ key }) => key === query.get('theme')) ?? purpleTheme;
  // Held under a capital letter because JSX would take a lowercase name for a built-in element.
  const Section = sections[section];

  // The first row of links keeps the theme and changes the section; the second keeps the section
  // and changes the theme.
  return (
    <OutsideAlerterProvider>
      <ThemeProvider defaultTheme={theme} themes={[colorBlindTheme]}>
        <WritingThemeProvider>
          <ConfigProvider>
            <Screen removeSpaceOnTop>
              <ScrollView>
                <Links
                  names={Object.keys(sections)}
                  getUrl={(name) => getAddress(name, theme.key)}
                />
                <Links
                  names={themes.map(({ key }) => key)}
                  getUrl={(name) => getAddress(section, name)}
                />
                <Section />
              </ScrollView>
            </Screen>
            <LoadingIndicator />
            <BlockInteractionMessage />
          </ConfigProvider>
        </WritingThemeProvider>
      </ThemeProvider>
    </OutsideAlerterProvider>
  );
}
