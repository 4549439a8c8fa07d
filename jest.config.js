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

const modulePathIgnorePatterns = ['<rootDir>/dist', '<rootDir>/android'];

const app = {
  displayName: 'app',
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['<rootDir>/jest/setup.js'],
  transform: { '\\.mjs$': transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: [`/node_modules/(?!(${openPackages.join('|')})(-|/|$))`],
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
  modulePathIgnorePatterns,
};

// The sandbox is a program for node and is tested as one, without a phone around it.
const sandbox = {
  displayName: 'sandbox',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/sandbox/**/*.test.ts'],
  modulePathIgnorePatterns,
};

module.exports = { projects: [app, sandbox] };
