import type { OnDemandLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'

import { DriverDetails } from './DriverDetails'
import { FarovanCard } from './FarovanCard'
import { getFarovanProvider } from './farovanProviders'
import type { OnDemandSegmentProps } from './OnDemandSegmentProps'
import { OnDemandStatusBadge } from './OnDemandStatusBadge'
import { PickupDetails } from './PickupDetails'
import type { RideSettings, RideView } from '../rules/getRideView'

type Props = Pick<OnDemandSegmentProps, 'hideBadges'> & {
  leg: OnDemandLeg
  service: RideSettings | undefined
  view: RideView
}

/** Who drives and what it costs; of a ride that doesn't take place only that. */
export function RideDetails({ leg, service, view, hideBadges = false }: Props) {
  if (view.isInactive) return hideBadges ? null : <OnDemandStatusBadge status={leg.status} />

  const driving = view.showsDriver ? { driver: leg.driver, vehicleId: leg.vehicleId } : {}
  const window = view.showsWindows && !view.isPendingWindow ? view.pickupWindow : null
  const pickupDetails = (
    <PickupDetails
      leg={leg}
      window={window}
      showVehicleInformation={!view.showsDriver}
      fareVisibleToRiders={service?.fareVisibleToRiders ?? false}
    />
  )
  const provider = getFarovanProvider(leg.externalUrl)
  return provider ? (
    <FarovanCard {...driving} externalUrl={leg.externalUrl} provider={provider}>
      {pickupDetails}
    </FarovanCard>
  ) : (
    <>
      <DriverDetails {...driving} />
      {pickupDetails}
    </>
  )
}
