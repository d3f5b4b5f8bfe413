import type { PickedFile } from '@quillon/api-client/client/pickedFile'
import type { RiderMeChange } from '@quillon/api-client/client/users'
import { VerificationMethod } from '@quillon/api-client/vocabulary/user'
import { errorNameIs } from '@quillon/error-types/errorNameIs'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { uploadSeconds } from '@/app-core/clients/timeouts'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { noteSession } from '@/app-core/session/noteSession'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

/** Why an organisation doesn't let a rider change the profile: causes of the errors that say so. */
export const UserMeErrorTypes = defineEnum([
  'DisablePhotoEditingFeatureFlagEnabled',
  'DisableUpdatingDefaultProfileFields',
])
export type UserMeErrorTypes = EnumValue<typeof UserMeErrorTypes>

/** Where names are locked, one may be given, repeated or taken away, but not be replaced by another. */
const isReplaced = (stored: string | null, given: string | null | undefined) =>
  Boolean(stored && given && stored !== given)

/** Where the signed-in rider's own record is changed. */
export const UserMeHelper = {
  async updateUserProfile(fields: RiderMeChange, photo?: PickedFile): Promise<void> {
    const { featureFlags } = st
    if (photo && AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisableRiderAppPhotoEditing)) {
      throw new Error(featureFlags.disableRiderAppPhotoEditing(), {
        cause: UserMeErrorTypes.DisablePhotoEditingFeatureFlagEnabled,
      })
    }
    const rider = AuthenticatorHelper.getRider()
    const isRenamed =
      isReplaced(rider.firstName, fields.firstName) || isReplaced(rider.lastName, fields.lastName)
    if (
      isRenamed &&
      AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisableUpdatingDefaultProfileFields)
    ) {
      throw new Error(featureFlags.disableUpdatingDefaultProfileFields(), {
        cause: UserMeErrorTypes.DisableUpdatingDefaultProfileFields,
      })
    }

    const isSameSession = noteSession()
    const { users } = ApiClientBuilder.build()
    const { upload } = ApiClientBuilder.build({ timeoutSeconds: uploadSeconds })
    const uploaded = photo && { photoUrl: (await upload.photo(photo)).url }
    const changed = await users.patchMeRider({ ...fields, ...uploaded })
    if (isSameSession()) AuthenticatorHelper.setRider(changed)
  },

  /** Sends a code to a number that the account shall have; tells whether that worked. */
  async userMePhoneRequest(
    phoneNumber: string,
    verificationMethod: VerificationMethod = VerificationMethod.Sms,
  ): Promise<boolean> {
    try {
      await ApiClientBuilder.build().users.postUserMePhoneRequest({
        phoneNumber,
        verificationMethod,
      })
      return true
    } catch (error) {
      Logger.warn('Error while attempting to request phone number verification', { error })
      ErrorHelper.displayErrorAlert(error)
      return false
    }
  },

  async userMeVerifyPhone(code: string): Promise<{ isVerified: boolean; error?: string }> {
    try {
      // A wrong code is answered with 401, too. Unwatched, that doesn't sign the rider out.
      await ApiClientBuilder.build({ isWatched: false }).users.postUserMePhoneVerify({ code })
      return { isVerified: true }
    } catch (error) {
      Logger.warn('User me phone verification failed', { error })
      const { verificationAlertTitle, verificationAlertContent } = st.authentication
      showAlert(
        verificationAlertTitle(),
        verificationAlertContent(),
        [{ text: st.common.alertOk() }],
        { cancelable: false },
      )
      return {
        isVerified: false,
        error: errorNameIs(error, 'UnauthorizedError')
          ? verificationAlertContent()
          : ErrorHelper.getMessage(error),
      }
    }
  },
}
