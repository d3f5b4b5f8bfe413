import type { JourneyQuery } from '@quillon/api-client/client/journeys'
import type { MultimodalJourneySummary } from '@quillon/api-client/records/journey'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { usePagedList, type PagedListOptions } from './usePagedList'

export const useListPagedJourneys = (
  filter: JourneyQuery,
  options?: PagedListOptions<MultimodalJourneySummary>,
) =>
  usePagedList(
    {
      resource: Resources.Journeys,
      orderBy: 'scheduledStartTs',
      filter,
      list: (client, query) => client.journeyResource.list(query),
    },
    options,
  )
