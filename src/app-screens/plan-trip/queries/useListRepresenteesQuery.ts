import { useQuery } from '@tanstack/react-query'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'

export const RepresenteesQueryKey = 'riderRepresentatives'

/** The riders for whom the signed-in rider may book. */
export const useListRepresenteesQuery = () =>
  useQuery({
    queryKey: [RepresenteesQueryKey],
    async queryFn() {
      const { data } = await ApiClientBuilder.build().users.getMeRiderRepresentees()
      return data.map(({ representee }) => representee)
    },
  })
