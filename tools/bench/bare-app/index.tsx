/*
 * Registers the bare app as `main`, the name a native host runs it by; on the web it has to be run
 * here.
 */
import { AppRegistry, Platform } from 'react-native';
import { BareApp } from './BareApp';

AppRegistry.registerComponent('main', () => BareApp);

if (Platform.OS === 'web') {
  AppRegistry.runApplication('main', {
    initialProps: {},
    rootTag: document.getElementById('root') as any,
  });
}
