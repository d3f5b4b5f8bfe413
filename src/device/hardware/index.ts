import Constants from 'expo-constants'
import * as Device from 'expo-device'

import type { Hardware } from './types'

export const hardware: Hardware = {
  deviceName: Device.deviceName ?? '',
  brand: Device.brand ?? '',
  modelId: Device.modelId ?? '',
  modelName: Device.modelName ?? '',
  isPhysical: Device.isDevice,
  getUserAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? '',
}
