/*
 * Adds up how long a vehicle stands at each stop of a list. Every bin but the last is worked out
 * from its slots, which lead by id to requests and driver breaks, and a request leads on to the
 * boarding settings of its service. Accessibility features lengthen the stay, with a default and a
 * warning where the service doesn't list the feature. No state is kept between calls.
 */
import { MetadataError } from '@quillon/error-types/MetadataError'
import type { PackageLogger } from '@quillon/logging/Logger'
import { MINUTE } from '@quillon/time/units'

import { RequestSemantics } from './RequestSemantics'
import type { RequestAccessibilityFeature, ServiceAccessibilityFeature } from '../../accessibility'

/** What a service says about the time that boarding takes, in seconds. */
export type ServiceBoardingInfo = {
  baseBoardingTime: number
  accessibilityFeatures: readonly ServiceAccessibilityFeature[]
}

export type BoardingRequest = {
  serviceId: string
  flagDownDutyId?: string | null
  accessibilityFeatures: readonly RequestAccessibilityFeature[]
}

type BoardingSlot = { requestId?: string | null; driverBreakId?: string | null }
type DriverBreak = { breakLength: number }
type WarningLogger = Pick<PackageLogger, 'warn'>

const DEFAULT_ACCESSIBILITY_EXTRA_BOARDING_TIME = MINUTE

/** How long a vehicle stands while riders board or alight, in seconds. */
export const BoardingTimeCalculator = {
  DEFAULT_ACCESSIBILITY_EXTRA_BOARDING_TIME,

  /** One time for each bin of slots; the last stop of a list holds nobody up. */
  calculateBoardingTimes(
    boardingInfoByServiceId: ReadonlyMap<string, ServiceBoardingInfo>,
    bins: readonly { slots: readonly BoardingSlot[] }[],
    requestsById: ReadonlyMap<string, BoardingRequest>,
    driverBreaksById: ReadonlyMap<string, DriverBreak>,
    logger: WarningLogger,
  ): number[] {
    // The last bin is left out before the calculation, so a missing service or feature there
    // neither throws nor warns.
    const times = bins
      .slice(0, -1)
      .map(({ slots }) =>
        BoardingTimeCalculator.calculateBoardingTimesForBin(
          boardingInfoByServiceId,
          slots,
          requestsById,
          driverBreaksById,
          logger,
        ),
      )
    return [...times, 0]
  },

  /** The base is paid once at a stop, what a request or a break adds each time. */
  calculateBoardingTimesForBin(
    boardingInfoByServiceId: ReadonlyMap<string, ServiceBoardingInfo>,
    slots: readonly BoardingSlot[],
    requestsById: ReadonlyMap<string, BoardingRequest>,
    driverBreaksById: ReadonlyMap<string, DriverBreak>,
    logger: WarningLogger,
  ): number {
    // The longest base wins while the extras add up: bases of 30 and 45 with extras of 120 and 120
    // make 45 + 240 = 285.
    let base = 0
    let extra = 0
    for (const { requestId, driverBreakId } of slots) {
      const request = requestId ? requestsById.get(requestId) : undefined
      // The flag-down check has to come before the lookup, which throws for an unknown service. A
      // request id that isn't in the map adds no time.
      if (request && BoardingTimeCalculator.incursBoardingTime(request)) {
        const info = BoardingTimeCalculator.getServiceBoardingInfo(request, boardingInfoByServiceId)
        base = Math.max(base, info.baseBoardingTime)
        extra += BoardingTimeCalculator.evaluateRequestExtraBoardingTime(info, request, logger)
      } else if (driverBreakId) {
        // A break counts if the slot has no request that takes boarding time; an unknown break
        // adds 0.
        extra += driverBreaksById.get(driverBreakId)?.breakLength ?? 0
      }
    }
    return base + extra
  },

  // A service without settings is an error rather than a base of 0, as the stop would otherwise
  // silently come out too short. The error carries the ids that do have settings.
  getServiceBoardingInfo(
    { serviceId }: { serviceId: string },
    boardingInfoByServiceId: ReadonlyMap<string, ServiceBoardingInfo>,
  ): ServiceBoardingInfo {
    const info = boardingInfoByServiceId.get(serviceId)
    if (info) return info
    throw new MetadataError(`Missing boarding info for service ${serviceId}`, {
      serviceId,
      serviceIdWithSettings: [...boardingInfoByServiceId.keys()],
    })
  },

  incursBoardingTime: (request: Pick<BoardingRequest, 'flagDownDutyId'>) =>
    !RequestSemantics.isFlagDownRequest(request),

  // The time for one request on its own, base included. For several requests at one stop these
  // must not be summed, since the base would be counted more than once.
  evaluateRequestBoardingTime(
    info: ServiceBoardingInfo,
    request: Pick<BoardingRequest, 'accessibilityFeatures'>,
    logger: WarningLogger,
  ): number {
    return (
      info.baseBoardingTime +
      BoardingTimeCalculator.evaluateRequestExtraBoardingTime(info, request, logger)
    )
  },

  evaluateRequestExtraBoardingTime(
    info: ServiceBoardingInfo,
    request: Pick<BoardingRequest, 'accessibilityFeatures'>,
    logger: WarningLogger,
  ): number {
    // This goes along with the warnings alone and has no effect on the time.
    const context = {
      serviceBoardingInfo: info,
      request,
      accessibilityFeatureProvider: 'service',
    }
    return request.accessibilityFeatures
      .map((feature) =>
        BoardingTimeCalculator.getExtraBoardingTimeForAccessibilityFeature(
          feature,
          info,
          logger,
          context,
        ),
      )
      .reduce((sum, extra) => sum + extra, 0)
  },

  getExtraBoardingTimeForAccessibilityFeature(
    feature: RequestAccessibilityFeature,
    info: ServiceBoardingInfo,
    logger: WarningLogger,
    context: object,
  ): number {
    const known = BoardingTimeCalculator.findAccessibilityFeature(feature, info, logger, context)
    // A listed extra time of 0 is kept; the default steps in when the feature or its time is
    // missing. Two units at 60 seconds each add 120.
    const perUnit = known?.defaultExtraBoardingTime ?? DEFAULT_ACCESSIBILITY_EXTRA_BOARDING_TIME
    return perUnit * feature.count
  },

  findAccessibilityFeature(
    feature: RequestAccessibilityFeature,
    { accessibilityFeatures }: ServiceBoardingInfo,
    logger: WarningLogger,
    context: object,
  ): ServiceAccessibilityFeature | null {
    // If a service lists a type twice, the first entry counts.
    const known = accessibilityFeatures.find(({ type }) => type === feature.type)
    if (!known) {
      logger.warn(`Missing accessibility feature: ${JSON.stringify(feature)}`, { ...context })
    }
    return known ?? null
  },
}
