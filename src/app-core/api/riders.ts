import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

export const getAddressSuggestions = async () =>
  ApiClientBuilder.build().riders.getAddressSuggestions(AuthenticatorHelper.getRider().id)

/** The riders whom the signed-in rider may book for. */
export const getRepresentees = () => ApiClientBuilder.build().users.getMeRiderRepresentees()

/** By the id of the group. */
export const deleteGroupMembership = (groupId: string) =>
  ApiClientBuilder.build().users.leaveRiderGroupById(groupId)

export const getOnboarding = () => ApiClientBuilder.build().riderOnboardingFlow.list({})
