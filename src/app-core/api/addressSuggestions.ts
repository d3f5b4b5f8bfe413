import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

/** Places that the signed-in rider may want to go to. */
export const getAddressSuggestions = async () =>
  ApiClientBuilder.build().riders.getAddressSuggestions(AuthenticatorHelper.getRider().id)
