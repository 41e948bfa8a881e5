const letThrough = [
  '(jest-)?react-native.*',
  '@react-native.*',
  'expo.*',
  '@expo.*',
  '@react-navigation',
  'immer',
  '@reduxjs',
  'react-redux',
  'nitro-core',
  '@yav',
];

// Far from Greenwich, a day that is counted there shows.
process.env.TZ = 'America/Los_Angeles';

module.exports = {
  preset: 'jest-expo/android',
  setupFiles: ['<rootDir>/jest.setup.cjs'],
  // The first drawing of a file reads the libraries: slow on a machine that is busy.
  testTimeout: 30_000,
  // A read that a test has left without an answer is sent again after ten seconds: nobody waits for that.
  forceExit: true,
  roots: ['<rootDir>/packages', '<rootDir>/app'],
  resolver: 'react-native-reanimated/jest/resolver.js',
  transformIgnorePatterns: [`/node_modules/(?!(${letThrough.join('|')}))`],
};
