const letThrough = [
  '(jest-)?react-native.*',
  '@react-native.*',
  'expo.*',
  '@expo.*',
  '@react-navigation',
  '@shopify/flash-list',
  'immer',
  '@reduxjs',
  'react-redux',
  'nitro-core',
  'gifted-charts-core',
  '@yav',
];

module.exports = {
  preset: 'jest-expo/android',
  setupFiles: ['<rootDir>/jest.setup.cjs'],
  roots: ['<rootDir>/packages', '<rootDir>/app'],
  resolver: 'react-native-reanimated/jest/resolver.js',
  transformIgnorePatterns: [`/node_modules/(?!(${letThrough.join('|')}))`],
};
