import type { GetDeviceLanguageCode } from './types'

export const getDeviceLanguageCode: GetDeviceLanguageCode = () =>
  navigator.languages[0]?.split('-')[0]
