/*
 * Follows the device's heading and turns a view by it. Readings go into a shared value that the
 * view's animated style reads, so turning needs no render; React state changes only when the
 * heading becomes known or unknown.
 */
import { watchHeadingAsync } from 'expo-location'
import { useEffect, useState } from 'react'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated'

import type { CompassModule } from './types'

export const useCompass: CompassModule['useCompass'] = (isWatching, onError) => {
  const heading = useSharedValue<number | null>(null)
  const [isHeadingKnown, setIsHeadingKnown] = useState(false)

  useEffect(() => {
    if (!isWatching) return
    let isOver = false
    const watch = watchHeadingAsync(
      ({ trueHeading }) => {
        if (isOver) return
        // A negative `trueHeading` means that no true north is available, so it becomes null
        // instead of a direction.
        const reading = trueHeading > -1 ? Math.round(trueHeading) : null
        heading.set(reading)
        setIsHeadingKnown(reading !== null)
      },
      (reason) => !isOver && onError(reason),
    )
    watch.catch((reason) => !isOver && onError(reason))
    return () => {
      isOver = true
      heading.set(null)
      setIsHeadingKnown(false)
      // The watch may still be starting when the effect ends, so removal waits for its promise;
      // `isOver` silences readings and errors until then.
      watch.then((subscription) => subscription.remove()).catch(() => undefined)
    }
    // eslint-disable-next-line react-hooks/exhaustive-deps -- another way to tell of errors is no reason to start anew
  }, [isWatching, heading])

  return { heading, isHeadingKnown }
}

export const TurningView: CompassModule['TurningView'] = ({
  heading,
  drawnAt = 0,
  style,
  ...rest
}) => {
  const value = heading as SharedValue<number | null> | undefined
  const turned = useAnimatedStyle(() => {
    const degrees = value?.get() ?? null
    // The drawn angle is taken off: at a heading of 90, content drawn at 45 turns by 45 degrees.
    return { transform: [{ rotate: `${degrees === null ? 0 : degrees - drawnAt}deg` }] }
  }, [value, drawnAt])
  return <Animated.View {...rest} style={[style, turned]} />
}
