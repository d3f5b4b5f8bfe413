import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'

import { PromoAllocationStatus } from '@quillon/api-client/vocabulary/promo'
import { OrderDirection } from '@quillon/http-client-utils/OrderDirection'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { Logger } from '@/app-core/logging/Logger'
import { StaleTime } from '@/app-core/queries/StaleTime'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { PromoQueryKey } from './queryKeys'

/** The rider's promotions that still have something to give, those that end first before the others. */
export const useListUnusedPromosQuery = () =>
  useQuery({
    queryKey: PromoQueryKey,
    async queryFn() {
      if (!AuthenticatorHelper.userOrgToken) return []
      try {
        const { promoAllocations } = ApiClientBuilder.build()
        const order = { orderBy: 'expiryTs', orderDirection: OrderDirection.Ascending }
        // All pages, as old ones would hide the new.
        const { data } = await promoAllocations.list(order, true)
        return data.filter(({ status }) => status === PromoAllocationStatus.Unused)
      } catch (error) {
        Logger.error('Failed to list unused promos', { error })
        throw error
      }
    },
    staleTime: StaleTime.SHORT_TERM,
  })

export function useRedeemPromoMutation() {
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn(code: string) {
      const { promoAllocations } = ApiClientBuilder.build()
      return promoAllocations.post({ userId: AuthenticatorHelper.getRider().id, code })
    },
    onError: (error) => Logger.error('Error while redeeming promo', { error }),
    // A code may have been redeemed although its answer got lost.
    onSettled: () => queryClient.invalidateQueries({ queryKey: PromoQueryKey }),
  })
}
