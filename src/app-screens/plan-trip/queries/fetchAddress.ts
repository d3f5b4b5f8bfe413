import type { Point } from '@quillon/geometry/geoJson'

import { reverseGeocode } from '@/app-core/api/places'
import { st } from '@/locales'

export async function fetchAddress(point?: Point | null): Promise<string> {
  if (!point) return st.request.addressUnknown()
  const [longitude, latitude] = point.coordinates
  const { address } = await reverseGeocode({ latitude, longitude })
  return address || st.request.addressUnknown()
}
