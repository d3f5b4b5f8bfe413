import type { Hardware } from './types'

export const hardware: Hardware = {
  deviceName: '',
  brand: '',
  modelId: '',
  modelName: '',
  getUserAgent: async () => navigator.userAgent,
}
