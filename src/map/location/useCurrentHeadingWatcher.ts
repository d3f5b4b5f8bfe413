import { hardware } from '@/device/hardware'

import { useSensorHeadingWatcher } from './useSensorHeadingWatcher'

/** Emulators would tell a heading that nobody's hand gives them. */
export const useCurrentHeadingWatcher = ({ enableWatching = true } = {}) =>
  useSensorHeadingWatcher({ enableWatching: enableWatching && hardware.isPhysical })
