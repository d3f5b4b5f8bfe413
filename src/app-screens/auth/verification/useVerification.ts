import { useRef, useState } from 'react'

import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { isAnswerUnclear } from '@/app-core/errors/actionErrors'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { dismissTo, routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { UserMeHelper } from '@/app-screens/profile/queries/UserMeHelper'
import { useIsMounted } from '@/design-system/screen/useIsOpen'

import { LoginVerifier } from './LoginVerifier'
import type { AuthStepData } from '../AuthScreenProvider'
import { getTopicsToWrite } from '../rules/getTopicsToWrite'

type Options = { data: AuthStepData; organization: LinkedOrganization; onRefused: () => void }

/** Turns a code into a session and leads the rider on: home, or to what the profile still lacks. */
export function useVerification({ data, organization, onRefused }: Options) {
  const [error, setError] = useState<string>()
  const { isBusy: isVerifying, run } = useSingleRun()
  const [isLeaving, setLeaving] = useState(false)
  const [lostAnswers, setLostAnswers] = useState(0)
  const isOpen = useIsMounted()
  const acceptedToken = useRef<string>(undefined)

  async function verify(code: string) {
    const verifier = new LoginVerifier({ ...data, organization, code, isOpen })
    try {
      // A code works once. When only the loading has failed, only that is done again.
      const isAccepted =
        acceptedToken.current !== undefined &&
        acceptedToken.current === AuthenticatorHelper.userOrgToken
      if (!isAccepted) acceptedToken.current = (await verifier.verify()).token
      if (!isOpen()) return
      setError(undefined)

      const account = await verifier.fetchUserAndOrgData()
      if (!account || !isOpen()) return
      void AuthenticatorHelper.refreshSessionStores()
      setLeaving(true)
      await leadOn(account.rider)
    } catch (failure) {
      setError(ErrorHelper.getMessage(failure))
      const { cause } = failure as Error
      if (isAnswerUnclear(cause)) setLostAnswers((count) => count + 1)
      onRefused()
    }
  }

  async function leadOn(rider: RiderMeResponse) {
    const wasAsked =
      data.inputType === 'phoneNumber' &&
      organization.featureFlags?.includes(FeatureFlag.SMSRiderNotifications)
    // A rider who wasn't asked has not refused either, and keeps the notifications.
    const allowNotifications = wasAsked ? data.allowNotifications : true

    if (!AuthenticatorHelper.isFullUser(rider)) {
      routeTo('AuthProfile', { params: { isOnboarding: true, allowNotifications } })
      return
    }
    if (wasAsked) await writeTopics(rider, data.allowNotifications ?? false)
    dismissTo('Home')
  }

  return {
    verify(code: string) {
      if (!isLeaving) void run(() => verify(code))
    },
    error,
    /** How often nobody could tell whether a code was accepted: the rider may need a new one then. */
    lostAnswers,
    isBusy: isVerifying || isLeaving,
  }
}

/** The rider is signed in by now, so a failure is shown and the way home goes on. */
async function writeTopics(rider: RiderMeResponse, areAllowed: boolean) {
  const notificationPreference = getTopicsToWrite(rider.notificationPreference, areAllowed)
  if (!notificationPreference) return
  try {
    await UserMeHelper.updateUserProfile({ notificationPreference })
  } catch (error) {
    Logger.error('Failed to write the notification topics', { error })
    ErrorHelper.displayErrorAlert(error)
  }
}
