import { StyleSheet, View, type ViewProps } from 'react-native'

import type { GtfsTrip } from '@quillon/gtfs-client/schemas'

import { RouteTag } from '@/design-system/realtime/RouteTag'
import { Heading } from '@/design-system/text/Heading'
import { Text } from '@/design-system/text/Text'

type Props = Pick<ViewProps, 'onLayout'> & { trip: GtfsTrip; stopName?: string }

/** Which line the bus belongs to, where it goes, and where the rider gets on. */
export function TripHeader({ trip, stopName, onLayout }: Props) {
  const { headsign, routeShortName, routeLongName, routeMode, routeColor, routeTextColor } = trip
  const name = routeShortName || routeLongName
  return (
    <View onLayout={onLayout} style={styles.header}>
      {name && (
        <RouteTag name={name} mode={routeMode} color={routeColor} textColor={routeTextColor} />
      )}
      <Heading variant="headingSmall">{headsign || stopName}</Heading>
      {headsign && stopName ? <Text variant="bodyMedium">{stopName}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({ header: { gap: 8, marginHorizontal: 16 } })
