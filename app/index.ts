// Brings what loads the parts of the app that are split off it.
import 'expo';
import { AppRegistry, Platform, type RootTag } from 'react-native';
import { App } from './App';
import { expo } from './app.json';

AppRegistry.registerComponent(expo.name, () => App);

// The generated phone projects start the component under Expo's own name.
AppRegistry.registerComponent('main', () => App);

if (Platform.OS === 'web') {
  document.title = expo.name;
  // Hidden overflow can still be scrolled to by a focus, and then nothing scrolls it back.
  for (const { style } of [document.documentElement, document.body]) style.overflow = 'clip';
  // What waits below the window, such as the next toast, is clipped only by a body that is its frame.
  document.body.style.position = 'relative';
  AppRegistry.runApplication(expo.name, {
    initialProps: {},
    // In a browser the root is an element, which the type doesn't know.
    rootTag: document.getElementById('root') as unknown as RootTag,
  });
}
