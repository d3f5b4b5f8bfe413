/* The device of unit tests: what a real one keeps lies in memory, and nothing leaves it. */

jest.mock('@/device/key-value-store', () => ({
  keyValueStore: jest.requireActual('@/testing/keptTexts').records.store,
}))
jest.mock('@/device/secure-store', () => ({
  secureStore: jest.requireActual('@/testing/keptTexts').secrets.store,
}))
jest.mock('@/device/network-state', () => ({ watchNetworkState: () => () => undefined }))
jest.mock('@/device/reduced-motion', () => ({ useReducedMotion: () => false }))
jest.mock('@/device/sms-code', () => ({ smsCodeService: { isSupported: false } }))
jest.mock('@/device/push', () => ({
  pushService: { isSupported: false, showWhileOpen: () => undefined },
}))
jest.mock('@/device/crash-report', () => ({
  crashReporter: jest
    .requireActual('@/device/crash-report/recordingReporter')
    .makeRecordingReporter(),
}))
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
)
