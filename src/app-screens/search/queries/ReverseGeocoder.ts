import type { Point } from '@quillon/geometry/geoJson'
import { TimeUnits, toMilliseconds } from '@quillon/time/units'

import { Logger } from '@/app-core/logging/Logger'
import { queryClient } from '@/app-core/queries/queryClient'

import { reverseGeocodeQuery, type PlaceAtPoint } from './useReverseGeocode'

const lifetime = toMilliseconds(30, TimeUnits.Minutes)

/** Names points outside of components, from what is known of them already where possible. */
export const ReverseGeocoder = {
  /** Null when the point can't be named now. */
  async reverseGeocode({ coordinates }: Point): Promise<PlaceAtPoint | null> {
    const [longitude, latitude] = coordinates
    try {
      return await queryClient.fetchQuery({
        ...reverseGeocodeQuery({ latitude, longitude }),
        staleTime: lifetime,
        gcTime: lifetime,
        networkMode: 'always',
        retry: false,
      })
    } catch (error) {
      Logger.warn('Failed to reverse geocode location', { error })
      return null
    }
  },
}
