import { useEffect, useState } from 'react'

import { DeepLinkHelper } from '@/app-core/links/DeepLinkHelper'
import { LegacyDeepLinkType } from '@/app-core/links/legacyLinks'
import { Logger } from '@/app-core/logging/Logger'
import { Poller } from '@/app-core/poller/Poller'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { AppVersionHelper } from '@/app-core/version/AppVersionHelper'

const pauseMilliseconds = 5000

/**
 * Readies the app for a sign-in, from when the screen opens: ends a session that is still stored, and
 * makes sure that the edition's record is there and the app not too old. Without an answer it looks
 * again by itself.
 */
export function usePreLoginChecks() {
  const [isLoading, setLoading] = useState(true)
  const [isRetrying, setRetrying] = useState(false)
  const [isConnected, setConnected] = useState(false)
  const [isSignedOut, setSignedOut] = useState(() => !AuthenticatorHelper.userOrgToken)

  const markSignedOut = () => setSignedOut(true)
  const finish = (hasSucceeded: boolean) => {
    if (hasSucceeded) setConnected(true)
    setLoading(false)
  }
  useEffect(() => void tryToPrepare(markSignedOut).then(finish), [])

  const isStranded = !isLoading && !isConnected
  useEffect(() => {
    if (!isStranded) return
    // Quietly, and never for somebody whom a link has signed in meanwhile.
    const poller = new Poller(async () => {
      if (AuthenticatorHelper.userOrgToken) return
      await prepareSignIn(markSignedOut)
      finish(true)
    })
    poller.start(pauseMilliseconds)
    return () => poller.stop()
  }, [isStranded])

  return {
    isLoading,
    isConnected,
    /** The earlier session has ended; from now on a new one can start. */
    isSignedOut,
    isRetrying,
    async updateAppAndLogout() {
      setRetrying(true)
      finish(await tryToPrepare(markSignedOut))
      setRetrying(false)
    },
  }
}

/**
 * Whether the present session comes from a sign-in link that is still being handled. The screen
 * under that link must not sign it out.
 */
function isLinkSigningIn() {
  const link = DeepLinkHelper.getPending()
  return (
    link?.type === LegacyDeepLinkType.Auth && link.params.token === AuthenticatorHelper.userOrgToken
  )
}

async function prepareSignIn(onSignedOut: () => void) {
  if (AuthenticatorHelper.userOrgToken && !isLinkSigningIn()) await AuthenticatorHelper.logout()
  onSignedOut()
  if (!AuthenticatorHelper.globalApp) await AuthenticatorHelper.fetchGlobalApp()
  await AppVersionHelper.checkIsAppOutdated()
}

/** Never fails, but tells whether it has succeeded. */
async function tryToPrepare(onSignedOut: () => void): Promise<boolean> {
  try {
    await prepareSignIn(onSignedOut)
    return true
  } catch (error) {
    Logger.error('Error while performing pre-login checks', { error })
    return false
  }
}
