import { useEffect, useRef, useState } from 'react'

import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { DeepLinkHelper } from '@/app-core/links/DeepLinkHelper'
import { LegacyDeepLinkType } from '@/app-core/links/legacyLinks'

type Options = {
  organizations: readonly LinkedOrganization[] | undefined
  /** True once the earlier session has ended: its sign-out would end a new session as well. */
  isReady: boolean
  choose: (organization: LinkedOrganization, options: { replace: boolean }) => Promise<boolean>
}

/** A link that names an organisation opens its sign-in without this list's help. */
function isLoginLinkPending() {
  const link = DeepLinkHelper.getPending()
  return link?.type === LegacyDeepLinkType.Login && link.params.id !== ''
}

/** Chooses the only organisation of an edition. Tells whether the list can stay unseen. */
export function useAutoChoice({ organizations, isReady, choose }: Options): boolean {
  const [hasFailed, setFailed] = useState(false)
  const [hasLink] = useState(isLoginLinkPending)
  const hasChosen = useRef(false)
  const only = organizations?.length === 1 && !hasLink ? organizations[0] : undefined

  useEffect(() => {
    if (!only || !isReady || hasChosen.current) return
    hasChosen.current = true
    void choose(only, { replace: true }).then((hasLedOn) => setFailed(!hasLedOn))
  }, [only, isReady, choose])

  return only !== undefined && !hasFailed
}
