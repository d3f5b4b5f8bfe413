import type { DevicePosition } from '@/device/location/types'

/** In metres. A phone that may only tell roughly where it is names a place kilometres away. */
const greatestUncertainty = 100

/** Whether somebody could be picked up at a position, or only the part of town is known. */
export const isExact = ({ coords }: DevicePosition) => (coords.accuracy ?? 0) <= greatestUncertainty
