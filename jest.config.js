process.env.TZ = 'Asia/Shanghai';
process.env.EXPO_PUBLIC_FALLBACK_POSITION = '118.5,31.2,苏州';

const { transformIgnorePatterns } = require('jest-expo/android/jest-preset');
/** Packages that give phones ES modules, which Jest can't run untransformed. */
const modules = 'react-redux|redux|reselect|@shopify/flash-list';

module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/(src|sandbox)/**/*.test.ts?(x)'],
  modulePathIgnorePatterns: ['<rootDir>/dist'],
  // On a fresh clone a test waits for its modules to be compiled, while the bundles are built beside it.
  testTimeout: 60_000,
  // The icons' other modules end in .mjs, which Jest never transforms.
  moduleNameMapper: {
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
    // Its native part exists only on phones.
    '^@react-native-async-storage/async-storage$':
      '<rootDir>/node_modules/@react-native-async-storage/async-storage/jest/async-storage-mock.js',
  },
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace('(?!', `(?!${modules}|`)),
};
