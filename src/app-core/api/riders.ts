import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import type { ClientConfiguration } from '../clients/ClientBuilderHelper'
import { readSeconds } from '../clients/timeouts'
import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

export const getAddressSuggestions = async () =>
  ApiClientBuilder.build({ timeoutSeconds: readSeconds }).riders.getAddressSuggestions(
    AuthenticatorHelper.getRider().id,
  )

/** The riders whom the signed-in rider may book for. */
export const getRepresentees = () => ApiClientBuilder.build().users.getMeRiderRepresentees()

/** By the id of the group. */
export const deleteGroupMembership = (groupId: string, config?: ClientConfiguration) =>
  ApiClientBuilder.build(config).users.leaveRiderGroupById(groupId)

export const getOnboarding = () =>
  ApiClientBuilder.build({ timeoutSeconds: readSeconds }).riderOnboardingFlow.list({})
