import { useQuery } from '@tanstack/react-query'

import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'
import { untilAnswered } from '@/app-core/queries/untilAnswered'

/** As many as the platform gives at once; asked for page by page, they would lose their order. */
const limit = 50

/** What the organisation adds to the menu. */
export const useGetCustomLinksQuery = ({ enabled = true } = {}) =>
  useQuery({
    queryKey: [Resources.CustomLinks],
    async queryFn() {
      const { customLinks } = ApiClientBuilder.build()
      return (await customLinks.list({ limit })).data
    },
    staleTime: StaleTime.VERY_SHORT_TERM,
    ...untilAnswered(),
    enabled,
  })
