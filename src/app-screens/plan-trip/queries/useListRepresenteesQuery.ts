import { useQuery } from '@tanstack/react-query'

import { getRepresentees } from '@/app-core/api/riders'

export const RepresenteesQueryKey = 'riderRepresentatives'

/** The riders for whom the signed-in rider may book. */
export const useListRepresenteesQuery = () =>
  useQuery({
    queryKey: [RepresenteesQueryKey],
    async queryFn() {
      const { data } = await getRepresentees()
      return data.map(({ representee }) => representee)
    },
  })
