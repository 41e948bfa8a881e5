// What only a phone has.
jest.mock('./packages/core/src/platform/keyValueStore');
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
