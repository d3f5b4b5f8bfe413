import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import { readSeconds } from '../clients/timeouts'
import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

export const getAddressSuggestions = async () =>
  ApiClientBuilder.build({ timeoutSeconds: readSeconds }).riders.getAddressSuggestions(
    AuthenticatorHelper.getRider().id,
  )

/** The riders whom the signed-in rider may book for. */
export const getRepresentees = () => ApiClientBuilder.build().users.getMeRiderRepresentees()

export const deleteGroupMembership = (id: string) =>
  ApiClientBuilder.build().users.leaveRiderGroupById(id)

export const getOnboarding = () =>
  ApiClientBuilder.build({ timeoutSeconds: readSeconds }).riderOnboardingFlow.list({})
