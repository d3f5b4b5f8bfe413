import { useMutation, useQueryClient } from '@tanstack/react-query'

import type { NewUserFleetAgreement } from '@quillon/api-client/client/userFleetAgreements'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { Logger } from '@/app-core/logging/Logger'

import { UserFleetAgreementsQueryKey } from './useListUserFleetAgreements'

/** Tells the platform whether a rider agrees to ride with an outside fleet. */
export function useFleetAgreementMutation() {
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: (agreement: NewUserFleetAgreement) =>
      ApiClientBuilder.build().userFleetAgreements.post(agreement),
    // The answer may have got lost after the platform took it, so it is read again either way.
    onSettled: () =>
      void queryClient.invalidateQueries({ queryKey: [UserFleetAgreementsQueryKey] }),
    onError: (error) => Logger.error('Failed to create fleet agreement', { error }),
  })
}
