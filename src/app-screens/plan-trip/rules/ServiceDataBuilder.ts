import type { EstimateService } from '@quillon/api-client/records/estimate'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import type { AccessibilityFeature } from '@quillon/domain-logic/accessibility'
import { RiderType } from '@quillon/domain-logic/rider'

import type { ServiceData } from './ServiceData'

type Rider = Partial<Pick<RiderMeResponse, 'defaultRiders' | 'defaultAccessibilityFeatures'>>
type Services = readonly EstimateService[]

const typesOf = <Type>(entries: readonly { type: Type }[] | null | undefined) =>
  (entries ?? []).map(({ type }) => type)

/** What a rider may set for a trip. Their own usual settings are always among it. */
export const ServiceDataBuilder = {
  build: (rider: Rider, services: Services): ServiceData => ({
    availableRiderTypes: ServiceDataBuilder.buildRiderTypes(rider, services),
    availableAccessibilityFeatures: ServiceDataBuilder.buildAccessibilityFeatures(rider, services),
    maxRiders: ServiceDataBuilder.buildMaxRiders(services),
    allowScheduling: ServiceDataBuilder.buildAllowScheduling(services),
  }),

  buildRiderTypes({ defaultRiders }: Rider, services: Services): RiderType[] {
    const offered = services.flatMap(({ serviceRiderTypes }) => serviceRiderTypes)
    const types = services.length > 0 ? offered : [RiderType.Adult]
    return [...new Set([...typesOf(defaultRiders), ...types])]
  },

  buildAccessibilityFeatures(
    { defaultAccessibilityFeatures }: Rider,
    services: Services,
  ): AccessibilityFeature[] {
    const offered = services.flatMap(({ serviceAccessibilityFeatures }) =>
      typesOf(serviceAccessibilityFeatures),
    )
    return [...new Set([...typesOf(defaultAccessibilityFeatures), ...offered])]
  },

  /** The largest group that any of them takes; absent without a limit. */
  buildMaxRiders: (services: Services): number | undefined =>
    Math.max(
      0,
      ...services.map(
        ({ serviceMaxRidersOtherInterfaces, serviceMaxRiders }) =>
          serviceMaxRidersOtherInterfaces ?? serviceMaxRiders ?? 0,
      ),
    ) || undefined,

  buildAllowScheduling: (services: Services): boolean =>
    services.length === 0 ||
    services.some(
      ({ serviceAllowScheduledLeaveAtBooking, serviceAllowScheduledArriveByBooking }) =>
        serviceAllowScheduledLeaveAtBooking || serviceAllowScheduledArriveByBooking,
    ),
}
