import { Linking } from 'react-native'

import type { AppSettings } from './types'

export const appSettings: AppSettings = { canOpen: true, open: () => Linking.openSettings() }
