import { getLocales } from 'expo-localization'

import type { GetDeviceLanguageCode } from './types'

export const getDeviceLanguageCode: GetDeviceLanguageCode = () =>
  getLocales()[0]?.languageCode ?? undefined
