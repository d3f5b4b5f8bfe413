import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'

import type { Request } from '@quillon/api-client/records/request'

import { useGetRequest } from '@/app-screens/booked-trips/queries/useGetRequest'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import {
  CountOptionsShimmer,
  type CountOptionsShimmerProps,
} from '@/design-system/shimmer/CountOptionsShimmer'
import { contentStateOf, ContentState } from '@/design-system/states/contentState'
import { LoadedContent } from '@/design-system/states/LoadedContent'

import type { PartiallyStoredService } from '../rules/bookableServices'
import { ServiceStore } from '../stores/ServiceStore'

type EditedRide = {
  request: Request
  /** Absent where nobody tells what it takes: the platform then refuses what it doesn't. */
  service?: PartiallyStoredService
  /** Of all riders or needs together. */
  maxItems: number
}

type Props = Pick<CountOptionsShimmerProps, 'title' | 'subHeader' | 'showIcons'> & {
  requestId: string
  /** Only for a ride that doesn't tell its own: an address can pair any two. */
  serviceId: string
  children: (ride: EditedRide) => ReactNode
}

const noLimit = 99
const noNews = { data: undefined, error: null }

/** Loads the ride that a form changes, with the outline of that form in its place. */
export const BookedRide = observer(function BookedRide({
  requestId,
  serviceId,
  children,
  ...texts
}: Props) {
  // Read here: what draws the ride doesn't observe.
  const { servicesMap, update } = ServiceStore
  const query = useGetRequest(requestId)
  if (contentStateOf(query) === ContentState.Failed) {
    return (
      <LargeTitleScrollView title={texts.title} isDismissible>
        <LoadedContent query={query} />
      </LargeTitleScrollView>
    )
  }
  return (
    <LoadedContent
      query={update.isAwaited ? { ...noNews, refetch: query.refetch } : query}
      placeholder={<CountOptionsShimmer {...texts} />}
    >
      {(request) => {
        const service = servicesMap.get(request.serviceId ?? serviceId)
        const maxItems = service?.maxRidersOtherInterfaces ?? service?.maxRiders
        return children({ request, service, maxItems: maxItems || noLimit })
      }}
    </LoadedContent>
  )
})
