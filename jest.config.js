const preset = require('jest-expo/jest-preset');
require('./tools/page/built.cjs');

// Published as ES modules for React Native; Jest needs them translated.
const translated = [
  'immer|@reduxjs/toolkit|react-redux|redux',
  'htmlparser2|domhandler|domutils|domelementtype|dom-serializer|entities',
].join('|');

module.exports = {
  preset: 'jest-expo',
  // Animations run on their browser code here: there is no native side to run them on.
  resolver: 'react-native-reanimated/jest/resolver.js',
  setupFiles: ['./jest.setup.ts'],
  testTimeout: 60_000,
  transformIgnorePatterns: preset.transformIgnorePatterns.map(pattern =>
    pattern.replace('(?!', `(?!(${translated})/|`),
  ),
  testPathIgnorePatterns: [
    '/node_modules/',
    '<rootDir>/e2e/',
    '<rootDir>/stand-in/',
    '<rootDir>/tools/',
  ],
};
