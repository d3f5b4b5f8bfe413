import { TextInput } from 'react-native'

import 'react-native-gesture-handler/jestSetup'

/*
 * The whole app as Android runs it, down to the native modules: what has a script half runs, and only
 * what has none is replaced.
 */
jest.mock('react-native-pdf', () => 'Pdf')
jest.mock('react-native/Libraries/TurboModule/TurboModuleRegistry', () => {
  const registry = jest.requireActual('react-native/Libraries/TurboModule/TurboModuleRegistry')
  const answers: Record<string, unknown> = { then: undefined, getConstants: () => ({}) }
  const silent = new Proxy(answers, {
    get: (_, name: string) => (name in answers ? answers[name] : async () => undefined),
  })
  return { ...registry, getEnforcing: (name: string) => registry.get(name) ?? silent }
})
export const mockPermission = { granted: true, status: 'granted', canAskAgain: true }
jest.mock('expo-location', () => {
  const permission = async () => mockPermission
  const position = async () => ({
    coords: { latitude: 45.36, longitude: -74.2, accuracy: 10 },
    timestamp: Date.now(),
  })
  return {
    ...jest.requireActual('expo-location'),
    getForegroundPermissionsAsync: permission,
    requestForegroundPermissionsAsync: permission,
    hasServicesEnabledAsync: async () => true,
    getLastKnownPositionAsync: position,
    getCurrentPositionAsync: position,
    watchPositionAsync: async () => ({ remove: () => undefined }),
    getHeadingAsync: async () => ({ trueHeading: 90, magHeading: 90, accuracy: 3 }),
  }
})
Object.assign(TextInput.prototype, { setSelection: () => undefined })
Object.assign(globalThis, { requestIdleCallback: (run: () => void) => setTimeout(run, 1) })
