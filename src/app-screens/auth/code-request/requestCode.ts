import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { VerificationMethod } from '@quillon/api-client/vocabulary/user'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { AndroidPhoneHelper } from './AndroidPhoneHelper'
import type { AuthStepData } from '../AuthScreenProvider'
import { buildSignInClient } from '../queries/buildSignInClient'

/** Has the platform send a code to the number or address; without a method it chooses one. */
export async function requestCode(
  organization: LinkedOrganization,
  { inputType, inputValue, isSsoVerification }: AuthStepData,
  verificationMethod?: VerificationMethod,
): Promise<void> {
  const locale = LanguageHelper.getCurrentLanguageCode()
  const organizationId = organization.id
  if (inputType === 'email') {
    const { auth } = buildSignInClient(organization, { locale })
    return auth.emailLoginRequest({ email: inputValue, organizationId })
  }

  if (isSsoVerification) {
    const token = AuthenticatorHelper.getUserOrgToken()
    const { users } = buildSignInClient(organization, { locale, token })
    return users.postUserMePhoneRequest({
      phoneNumber: inputValue,
      verificationMethod: verificationMethod ?? VerificationMethod.Sms,
    })
  }

  const appHash = await AndroidPhoneHelper.getAppHash()
  const isCall = verificationMethod === VerificationMethod.Voice
  const { auth } = buildSignInClient(organization, { locale })
  return auth.phoneLoginRequest({
    phoneNumber: inputValue,
    organizationId,
    createdInterface: CreatedInterface.Rider,
    ...(verificationMethod && { verificationMethod }),
    ...(appHash && !isCall && { appHash }),
  })
}
