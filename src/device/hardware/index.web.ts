import type { Hardware } from './types'

export const hardware: Hardware = {
  deviceName: '',
  brand: '',
  modelId: '',
  modelName: '',
  isPhysical: true,
  getUserAgent: async () => navigator.userAgent,
}
