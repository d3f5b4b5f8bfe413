import { useQuery } from '@tanstack/react-query'

import type { RiderMeRepresenteeItem } from '@quillon/api-client/client/users'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { findIdInCache } from '@/app-core/queries/findInCache'
import { untilAnswered } from '@/app-core/queries/untilAnswered'

import { RepresenteesQueryKey } from './useListRepresenteesQuery'
import { RepresenteeStore } from '../stores/RepresenteeStore'

/** One rider for whom the signed-in rider may book, from the list of them when it is known. */
export const useGetRepresenteeQuery = (id: string | null | undefined) =>
  useQuery({
    queryKey: [RepresenteesQueryKey, id],
    async queryFn({ client }) {
      if (!id) throw new Error('Representee ID is required')
      return (
        findIdInCache<RiderMeRepresenteeItem>(client, [RepresenteesQueryKey], id) ??
        (await ApiClientBuilder.build().users.getMeRiderRepresentee(id))
      )
    },
    // Whoever is chosen has just been read with the others.
    initialData: () => (id ? RepresenteeStore.getRepresentee(id) : undefined),
    enabled: Boolean(id),
    ...untilAnswered(),
  })
