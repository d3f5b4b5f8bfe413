import { lazy, Suspense } from 'react'

import { delay } from '@quillon/time/delay'

import type { ServiceAreasProps } from './ServiceAreas'

/** Merging areas takes a large library, which comes while the map is on its way, or after an outage. */
const load = (): Promise<typeof import('./ServiceAreas')> =>
  import('./ServiceAreas').catch(() => delay(5000).then(load))

const ServiceAreas = lazy(async () => ({ default: (await load()).ServiceAreas }))

/** Where the organisation's services go. */
export const MapServiceAreas = (props: ServiceAreasProps) => (
  <Suspense fallback={null}>
    <ServiceAreas {...props} />
  </Suspense>
)
