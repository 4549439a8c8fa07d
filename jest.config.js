// Dates read the same on every machine.
process.env.TZ = 'Europe/London';

const { transform } = require('jest-expo/android/jest-preset');

// Packages that are published as modern modules, which node can load only after Babel.
const openPackages = [
  '(jest-)?react-native',
  '@react-native',
  'react-redux',
  'expo(nent)?',
  '@expo(nent)?',
  'standard-navigation',
  '@gorhom',
  '@shopify',
  '@native-html',
  'stringify-entities',
  'character-entities',
  'lucide-react-native',
];

const common = {
  cacheDirectory: '<rootDir>/.cache/jest',
  modulePathIgnorePatterns: ['<rootDir>/.cache', '<rootDir>/dist', '<rootDir>/android'],
};

const app = {
  ...common,
  displayName: 'app',
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFilesAfterEnv: ['<rootDir>/jest/setup.js'],
  moduleNameMapper: { '^stacktrace-js$': '<rootDir>/jest/stacktrace-js.js' },
  transform: { '\\.mjs$': transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: [`/node_modules/(?!(${openPackages.join('|')})(-|/|$))`],
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
};

// The sandbox is a program for node and is tested as one, without a phone around it.
const sandbox = {
  ...common,
  displayName: 'sandbox',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/sandbox/**/*.test.ts'],
};

module.exports = {
  projects: [app, sandbox],
  reporters: ['<rootDir>/jest/quiet.js', 'default'],
  // The first test of a file also loads what it draws. With an empty cache, on a busy machine, that takes a while.
  testTimeout: 120_000,
};
