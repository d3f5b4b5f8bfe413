import { useMemo } from 'react'

import type { ClientConfiguration } from './ClientBuilderHelper'
import { RiderAppClientBuilder } from './RiderAppClientBuilder'
import { useObserverSelector } from '../observing/useObserverSelector'
import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

type Options = { clientOptions?: ClientConfiguration; encodeParams?: boolean }

/** One client of the rider app's own back end until another login takes its place. */
export function useRiderAppClientBuilder({ clientOptions, encodeParams = false }: Options = {}) {
  const userOrgToken = useObserverSelector(() => AuthenticatorHelper.userOrgToken)
  return useMemo(() => {
    const token = userOrgToken ?? undefined
    return RiderAppClientBuilder.build({ token, ...clientOptions }, encodeParams)
  }, [userOrgToken, clientOptions, encodeParams])
}
