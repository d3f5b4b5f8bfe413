import { lazy, Suspense } from 'react'

import type { ServiceAreasProps } from './ServiceAreas'

/** Merging areas takes a large library, which comes while the map is on its way. */
const ServiceAreas = lazy(async () => ({ default: (await import('./ServiceAreas')).ServiceAreas }))

/** Where the organisation's services go. */
export const MapServiceAreas = (props: ServiceAreasProps) => (
  <Suspense fallback={null}>
    <ServiceAreas {...props} />
  </Suspense>
)
