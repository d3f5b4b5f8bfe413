import type { Haptics } from './types'

/** Browsers can only buzz, which feels like a fault rather than a tap. */
const nothing = async () => undefined

export const haptics: Haptics = {
  impactAsync: nothing,
  notificationAsync: nothing,
  selectionAsync: nothing,
}
