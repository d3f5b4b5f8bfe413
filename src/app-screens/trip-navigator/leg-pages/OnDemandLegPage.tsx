import { observer } from 'mobx-react-lite'
import { Image, StyleSheet, View } from 'react-native'

import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { TripType } from '@/app-core/routing/tripVocabulary'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useAsTimePasses } from '@/app-core/time/useAsTimePasses'
import { useGetVehicle } from '@/app-screens/booked-trips/queries/useGetVehicle'
import {
  extractMixedIdValue,
  type OnDemandLeg,
} from '@/app-screens/booked-trips/rules/TimelineJourney'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { REALTIME_UPDATE_INTERVAL } from '@/design-system/realtime/realtimeStatus'
import { AnimatedShimmer } from '@/design-system/shimmer/AnimatedShimmer'
import { Text } from '@/design-system/text/Text'

import { LegHeading, LegRow } from './LegRow'
import { FleetWaitTimer } from '../departure/FleetWaitTimer'
import { LocationShareButton } from '../location-sharing/LocationShareButton'
import {
  getWaitStartTs,
  isCancelled,
  OnDemandLegHelper,
  type OnDemandRideStatus,
} from '../rules/OnDemandLegHelper'
import { LegIcon } from '../view/LegIcon'
import { LicensePlate } from '../view/LicensePlate'

type Props = { leg: OnDemandLeg; isFocused?: boolean }

/** Who is fetched by this ride may be seen by its driver. */
const canShareLocation = (leg: OnDemandLeg) =>
  RequestStore.isRequestWithinLocationSharingThreshold &&
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RiderLocationSharing) &&
  extractMixedIdValue(TripType.Request, leg.id) === RequestStore.activeRequest?.id

/** A ride: where its vehicle is, and how to know it. */
export const OnDemandLegPage = observer(function OnDemandLegPage({
  leg,
  isFocused = false,
}: Props) {
  const { data: vehicle, isAwaited } = useGetVehicle(leg.vehicleId, {
    enabled: isFocused && Boolean(leg.vehicleId),
    refetchOnWindowFocus: false,
  })
  const status = useAsTimePasses(
    () => OnDemandLegHelper.getOnDemandRideStatus(leg, vehicle),
    REALTIME_UPDATE_INTERVAL,
  )
  return (
    <View style={styles.page}>
      <LegRow icon={<LegIcon leg={leg} size={48} rounded />}>
        {status.isFleetWaitTimer ? (
          <FleetWaitTimer
            fleetWaitTime={leg.fleet?.driverWaitTimeThreshold}
            arrivalTimeTs={getWaitStartTs(leg)}
            aria-level={2}
            autoFocus={isFocused}
          />
        ) : (
          <LegHeading
            autoFocus={isFocused}
            color={isCancelled(leg) ? 'accentRedPrimary' : 'contentPrimary'}
          >
            {status.title}
          </LegHeading>
        )}
        <Details status={status} isLoading={Boolean(status.isVehicleInfoUsed) && isAwaited} />
      </LegRow>
      {canShareLocation(leg) && <LocationShareButton />}
    </View>
  )
})

type DetailsProps = { status: OnDemandRideStatus; isLoading: boolean }

function Details({ status: { subTitle, licensePlate, fleetLogoUrl }, isLoading }: DetailsProps) {
  if (isLoading) {
    return (
      <>
        <AnimatedShimmer style={styles.loadingText} />
        <View style={styles.vehicle}>
          {fleetLogoUrl && <AnimatedShimmer style={styles.logo} />}
          <AnimatedShimmer style={styles.loadingPlate} />
        </View>
      </>
    )
  }
  return (
    <>
      {subTitle ? <Text variant="bodyMedium">{subTitle}</Text> : null}
      {(fleetLogoUrl || licensePlate) && (
        <View style={styles.vehicle}>
          {fleetLogoUrl && <Image source={{ uri: fleetLogoUrl }} style={styles.logo} />}
          {licensePlate && <LicensePlate plateNumber={licensePlate} />}
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  vehicle: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  logo: { width: 32, height: 32, borderRadius: 16 },
  loadingText: { width: 128, height: 20, borderRadius: 4 },
  loadingPlate: { width: 80, height: 34, borderRadius: 6 },
})
