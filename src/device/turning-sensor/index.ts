import { useCallback, useEffect, useState } from 'react'
import {
  SensorType,
  useAnimatedReaction,
  useAnimatedSensor,
  useSharedValue,
} from 'react-native-reanimated'

import { turnHeading } from './turnHeading'
import type { UseTurningHeading } from './types'

/** Between two compass readings the rotation sensor tells the turns, without the script thread. */
export const useTurningHeading: UseTurningHeading = (isWatching) => {
  const { sensor, isAvailable: isSensorAvailable } = useAnimatedSensor(SensorType.ROTATION)
  // The library finds the sensor after the first render, but only tells so at the next one.
  const [, renderAgain] = useState(false)
  // eslint-disable-next-line react-hooks/set-state-in-effect -- there is no event to wait for
  useEffect(() => renderAgain(true), [])

  const heading = useSharedValue<number | null>(null)
  const compass = useSharedValue<number | null>(null)
  /** The sensor's yaw when the compass was read. */
  const baseYaw = useSharedValue<number | null>(null)

  useAnimatedReaction(
    () => ({ yaw: (sensor.get().yaw * 180) / Math.PI, reading: compass.get() }),
    ({ yaw, reading }) => {
      if (!isWatching || reading === null) {
        heading.set(null)
        baseYaw.set(null)
        return
      }
      const base = baseYaw.get() ?? yaw
      baseYaw.set(base)
      heading.set(turnHeading(reading, yaw - base))
    },
    [isWatching],
  )

  const setCompass = useCallback(
    (reading: number | null) => {
      compass.set(reading)
      baseYaw.set(null)
      heading.set(reading)
    },
    [compass, baseYaw, heading],
  )
  return { heading, isSensorAvailable, setCompass }
}
