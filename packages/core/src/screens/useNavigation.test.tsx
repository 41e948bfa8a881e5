import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import type { TextTranslator } from '../translations/i18nProvider';
import type { ScreenProps } from './ScreenParams';
import { type Navigation, useNavigation } from './useNavigation';

const Stack = createStackNavigator();
const FILES = { model: 'Product', modelId: 5 };

function FilesScreen({ route }: ScreenProps<'AttachedFilesScreen'>) {
  const { navigate } = useNavigation();
  return <Text onPress={() => navigate('ProcessListScreen')}>{JSON.stringify(route.params)}</Text>;
}

function ProcessesScreen() {
  const { navigate } = useNavigation();
  return (
    <Text onPress={() => navigate('AttachedFilesScreen', { screenTitle: 'Plans' })}>back</Text>
  );
}

test('back on an open screen, the parameters that the call does not name are still there', async () => {
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="AttachedFilesScreen"
          component={FilesScreen as ComponentType<any>}
          initialParams={FILES}
        />
        <Stack.Screen name="ProcessListScreen" component={ProcessesScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByText(JSON.stringify(FILES)));
  await fireEvent.press(screen.getByText('back'));
  expect(screen.getByText(JSON.stringify({ ...FILES, screenTitle: 'Plans' }))).toBeTruthy();
});

// Never run: the compiler refuses each of these lines, and complains here once it no longer does.
void (({ navigate }: Navigation, { t }: TextTranslator) => {
  // @ts-expect-error: no such screen
  navigate('MailMesageScreen', FILES);
  // @ts-expect-error: no such parameter
  navigate('MailMessageScreen', { model: 'Product', id: 5 });
  // @ts-expect-error: a parameter is missing
  navigate('MailMessageScreen');
  // @ts-expect-error: no such text
  t('Base_Sava');
});
