const phone = require('jest-expo/android/jest-preset')

const tests = '**/*.test.{ts,tsx}'

/** For Node.js itself: code for the phones' engine is many times slower here. */
const compileForNode = [
  'babel-jest',
  {
    configFile: false,
    presets: ['@babel/preset-typescript'],
    plugins: ['@babel/plugin-transform-modules-commonjs'],
  },
]

/** Two projects: what runs anywhere is tested in plain Node.js, the app with React Native's set-up. */
module.exports = {
  // Ends only waits in vain: it leaves room for a machine that also builds the app.
  testTimeout: 120000,
  projects: [
    {
      displayName: 'libraries',
      testEnvironment: 'node',
      testMatch: [`<rootDir>/{editions,packages,sandbox,scripts}/${tests}`],
      transform: { '\\.[jt]s$': compileForNode },
    },
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      // Animations run on the script thread, as there is no other.
      resolver: 'react-native-worklets/jest/resolver',
      testMatch: [`<rootDir>/{src,design-system,routes}/${tests}`],
      transform: { '/(sandbox|packages)/.+\\.ts$': compileForNode },
      transformIgnorePatterns: phone.transformIgnorePatterns.map((pattern) =>
        pattern.replace('|expo|', '|expo|@gorhom|'),
      ),
      setupFiles: [
        '<rootDir>/src/testing/phoneEngine.ts',
        '<rootDir>/src/testing/configuration.ts',
        '<rootDir>/src/testing/device.ts',
      ],
      setupFilesAfterEnv: ['<rootDir>/src/testing/patience.ts'],
      moduleNameMapper: {
        // Their builds for phones are modules that only Metro can read.
        '^(mobx|mobx-react-lite)$': '<rootDir>/node_modules/$1/dist/index.js',
        // Only its source has the animations' functions marked, as the bundler takes it, too.
        '^@gorhom/bottom-sheet$': '<rootDir>/node_modules/@gorhom/bottom-sheet/src/index.ts',
        '^@/design-system/(.*)$': '<rootDir>/design-system/$1',
        '^@edition/(.*)$': '<rootDir>/editions/ferrow/$1',
        '^@/(.*)$': '<rootDir>/src/$1',
      },
    },
  ],
}
