import { AppRegistry } from 'react-native';
import { App } from './App';

AppRegistry.registerComponent('YavMobile', () => App);
AppRegistry.registerComponent('main', () => App);
