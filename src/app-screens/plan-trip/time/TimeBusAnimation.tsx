import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { TransitionView } from '@/design-system/motion/TransitionView'
import { SvgPicture } from '@/device/svg-picture'

import { background, riders, vehicle } from './timePictures'

const height = 125
const duration = 1000

type Props = {
  /** The vehicle has gone, and those who waited have arrived. */
  playForward: boolean
}

/** Riders wait for their vehicle, or get where it took them. */
export function TimeBusAnimation({ playForward }: Props) {
  const [width, setWidth] = useState(0)
  const progress = playForward ? 1 : 0
  const actors = [
    { svg: vehicle, width: 247, height: 100, offset: 0.5 - 1.1 * progress },
    { svg: riders, width: 198, height: 89, offset: -progress - 0.125 },
    { svg: riders, width: 198, height: 89, offset: 1 - progress },
  ]
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.strip}
    >
      <SvgPicture svg={background} width="100%" height={height} style={styles.background} />
      {width > 0 &&
        actors.map(({ offset, ...picture }, index) => (
          <TransitionView
            key={index}
            property="transform"
            duration={duration}
            style={[styles.actor, { transform: [{ translateX: offset * width }] }]}
          >
            <SvgPicture {...picture} />
          </TransitionView>
        ))}
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { height, overflow: 'hidden' },
  background: { position: 'absolute', bottom: 0 },
  actor: { position: 'absolute', right: 0, bottom: 0, left: 0, alignItems: 'center' },
})
