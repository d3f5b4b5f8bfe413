/* The device of unit tests: what a real one keeps lies in memory. */

jest.mock('@/device/key-value-store', () => ({
  keyValueStore: jest.requireActual('@/testing/keptTexts').records.store,
}))
jest.mock('@/device/secure-store', () => ({
  secureStore: jest.requireActual('@/testing/keptTexts').secrets.store,
}))
