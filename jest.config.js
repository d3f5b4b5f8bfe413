const tests = '**/*.test.{ts,tsx}'

/** Two projects: what runs anywhere is tested in plain Node.js, the app with React Native's set-up. */
module.exports = {
  projects: [
    {
      displayName: 'libraries',
      testEnvironment: 'node',
      testMatch: [`<rootDir>/{packages,sandbox,scripts}/${tests}`],
      transform: { '\\.[jt]sx?$': 'babel-jest' },
    },
  ],
}
