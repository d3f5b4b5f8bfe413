import { StyleSheet, View } from 'react-native'

import type { Point } from '@quillon/geometry/geoJson'

import type { LiveNumber } from '@/device/live-number/types'

import { BEAM_LENGTH, HeadingBeam } from './HeadingBeam'
import { UserAnimatedCircle } from './UserAnimatedCircle'
import { ImageMarkerAnimated } from '../markers/ImageMarkerAnimated'

const marginWithoutBeam = 10

type Props = { coordinate: Point; heading?: LiveNumber<number | null>; size?: number }

/** The rider's dot, with a beam the way the phone points. The marker turns about the dot. */
export function UserAnimatedMarker({ coordinate, heading, size = 24 }: Props) {
  const side = size + (heading ? BEAM_LENGTH : marginWithoutBeam)
  return (
    <ImageMarkerAnimated
      name={heading ? 'user-location-with-heading' : 'user-location'}
      coordinate={coordinate}
      animationDuration={250}
      anchor={{ x: 0.5, y: heading ? (side - size / 2) / side : 0.5 }}
      centerOffset={{ x: 0, y: heading ? (size - side) / 2 : 0 }}
      rotation={heading}
      zIndex={1000}
    >
      <View style={[styles.box, { width: side, height: side }, heading && styles.onGround]}>
        {heading && (
          <View style={styles.beam}>
            <HeadingBeam />
          </View>
        )}
        <UserAnimatedCircle size={size} />
      </View>
    </ImageMarkerAnimated>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  onGround: { justifyContent: 'flex-end' },
  beam: { position: 'absolute', bottom: 0 },
})
