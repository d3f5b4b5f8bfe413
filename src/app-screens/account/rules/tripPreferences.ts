import type { PartiallyStoredService } from '@/app-screens/plan-trip/rules/bookableServices'

type Maxima = Pick<PartiallyStoredService, 'maxRiders' | 'maxRidersOtherInterfaces'>

/**
 * What a rider can prefer: what the services offer, or everything there is while they name nothing.
 * What was preferred before stays, so that it can be taken away.
 */
export const getPreferableTypes = <Type extends string>(
  offered: readonly Type[],
  all: readonly Type[],
  saved: readonly { type: Type }[],
): Type[] => [
  ...new Set([...(offered.length > 0 ? offered : all), ...saved.map(({ type }) => type)]),
]

/** How many can travel together with the service that takes most. */
export const getMostRiders = (services: readonly Maxima[]): number =>
  Math.max(
    0,
    ...services.map(
      ({ maxRidersOtherInterfaces, maxRiders }) => maxRidersOtherInterfaces ?? maxRiders ?? 0,
    ),
  ) || Infinity
