import { compareStructural } from 'mobx'
import { memo } from 'react'

import type { Stop } from '@quillon/api-client/records/stop'
import type { EnumValue } from '@quillon/schema/defineEnum'

import { FocusableMarker, smallPinOffset } from '../../markers/FocusableMarker'
import { Marker } from '../../markers/Marker'

export const StopStyle = { Regular: 'regular', Important: 'important' } as const
export type StopStyle = EnumValue<typeof StopStyle>

type Props = {
  stops: readonly Stop[]
  focusedStopId?: string
  /** Draws all of them alike: important ones are pins. */
  stopStyleOverride?: StopStyle
  onStopPress?: (stop: Stop) => void
}

const onThePoint = { x: 0, y: 0 }

export const StopMarkers = memo(function StopMarkers({
  stops,
  focusedStopId,
  stopStyleOverride,
  onStopPress,
}: Props) {
  return stops.map((stop) => {
    const isFocused = stop.id === focusedStopId
    return (
      <StopMarker
        key={`${stop.id}-${isFocused}`}
        stop={stop}
        isFocused={isFocused}
        isPin={isFocused || stopStyleOverride === StopStyle.Important}
        onPress={onStopPress}
      />
    )
  })
})

type MarkerProps = {
  stop: Stop
  isFocused: boolean
  isPin: boolean
  onPress?: (stop: Stop) => void
}

/** Each area's answer brings records of its own, also for the stops that are drawn already. */
const StopMarker = memo(function StopMarker({ stop, isFocused, isPin, onPress }: MarkerProps) {
  return (
    <Marker
      testID={`map-stop-marker-${stop.id}`}
      coordinate={stop.location}
      centerOffset={isPin ? smallPinOffset : onThePoint}
      zIndex={Number(isPin) + Number(isFocused)}
      stopPropagation
      onPress={() => onPress?.(stop)}
    >
      <FocusableMarker icon={stop.icon} isFocused={isPin} />
    </Marker>
  )
}, compareStructural)
