// What only a phone has.
require('react-native-gesture-handler/jestSetup');
jest.mock('./packages/ui/src/platform/afterFrame');
jest.mock('./packages/core/src/platform/keyValueStore');
jest.mock('./packages/ui/src/platform/readIconSheet');
jest.mock('./packages/ui/src/platform/selectText');
jest.mock('expo-contacts', () => ({}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
