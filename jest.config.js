const openPackages = [
  '(jest-)?react-native',
  '@react-native',
  'react-redux',
  'expo(nent)?',
  '@expo(nent)?',
  '@gorhom',
  '@shopify',
  '@native-html',
  'lucide-react-native',
];

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver.js',
  transformIgnorePatterns: [`/node_modules/(?!(${openPackages.join('|')})(-|/|$))`, '/dist/'],
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.{ts,tsx}'],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/android'],
};
