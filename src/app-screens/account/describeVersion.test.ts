import { describeVersion } from './describeVersion'

test.each([
  ['2.5.1', '2.5.0', '310', 'OTA v2.5.1 • Native v2.5.0-310'],
  ['2.5.0', '2.5.0', '', 'v2.5.0'],
  ['2.5.0', '', '310', 'v2.5.0'],
])('scripts %s on %s-%s', (APP_VERSION, NATIVE_APP_VERSION, NATIVE_BUILD_VERSION, line) => {
  expect(describeVersion({ APP_VERSION, NATIVE_APP_VERSION, NATIVE_BUILD_VERSION })).toBe(line)
})
