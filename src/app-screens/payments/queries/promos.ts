import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'

import type { PromoAllocation } from '@quillon/api-client/records/promo'
import { PromoAllocationStatus } from '@quillon/api-client/vocabulary/promo'
import { OrderDirection } from '@quillon/http-client-utils/OrderDirection'

import { ApiClientBuilder, type ApiClient } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'
import { Logger } from '@/app-core/logging/Logger'
import { StaleTime } from '@/app-core/queries/StaleTime'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { PromoQueryKey } from './queryKeys'

/** All pages, as old promotions would hide the new. */
async function listPromos({ promoAllocations }: ApiClient) {
  const order = { orderBy: 'expiryTs', orderDirection: OrderDirection.Ascending }
  return (await promoAllocations.list(order, true)).data
}

/** The rider's promotions that still have something to give, those that end first before the others. */
export const useListUnusedPromosQuery = () =>
  useQuery({
    queryKey: PromoQueryKey,
    async queryFn() {
      if (!AuthenticatorHelper.userOrgToken) return []
      try {
        const promos = await listPromos(ApiClientBuilder.build())
        return promos.filter(({ status }) => status === PromoAllocationStatus.Unused)
      } catch (error) {
        Logger.error('Failed to list unused promos', { error })
        throw error
      }
    },
    staleTime: StaleTime.SHORT_TERM,
  })

/** Fails with the platform's words when the code gives nothing. */
export const redeemPromo = (code: string) =>
  doOnce<PromoAllocation, string[]>({
    name: 'redeem a promo code',
    wish: code,
    prepare: async (read) => (await listPromos(read)).map(({ id }) => id),
    send: ({ promoAllocations }) =>
      promoAllocations.post({ userId: AuthenticatorHelper.getRider().id, code }),
    find: async (read, idsBefore) =>
      (await listPromos(read)).find(({ id }) => !idsBefore.includes(id)),
  })

export function useRedeemPromoMutation() {
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: redeemPromo,
    onError: (error) => Logger.error('Error while redeeming promo', { error }),
    // Also after a failure: it may have been an earlier code that went through.
    onSettled: () => queryClient.invalidateQueries({ queryKey: PromoQueryKey }),
  })
}
