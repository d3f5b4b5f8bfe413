import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { Request } from '@quillon/api-client/records/request'

import { useGetVehicle } from '@/app-screens/booked-trips/queries/useGetVehicle'
import { ProfileImage } from '@/design-system/images/ProfileImage'
import { AnimatedShimmer } from '@/design-system/shimmer/AnimatedShimmer'
import { Text } from '@/design-system/text/Text'
import { UserNameFormatter } from '@/design-system/text/UserNameFormatter'
import { st } from '@/locales'

import { describeVehicle } from './describeVehicle'

type Props = {
  headline?: ReactNode
  driver?: Request['driver']
  vehicleId?: string | null
  style?: StyleProp<ViewStyle>
}

/** Whom and which vehicle to look out for. */
export function DriverDetails({ headline, driver, vehicleId = null, style }: Props) {
  const { data: vehicle, isAwaited } = useGetVehicle(vehicleId, { refetchOnWindowFocus: false })
  const driverName = driver && UserNameFormatter.getUserShortName(driver)
  if (!driverName && !headline && !vehicleId) return null
  const look = vehicle && describeVehicle(vehicle)
  return (
    <View style={[styles.row, style]}>
      {driverName ? <ProfileImage user={driver} /> : null}
      <View style={styles.texts}>
        {headline}
        {driverName ? (
          <Text variant="bodySmallBold">
            {st.components.journey.externalProviderCard.rideWithDriver({ driverName })}
          </Text>
        ) : null}
        {look ? <Text variant="bodySmall">{look}</Text> : null}
        {isAwaited && <AnimatedShimmer style={styles.placeholder} />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  placeholder: { width: 200, height: 20, borderRadius: 4 },
})
