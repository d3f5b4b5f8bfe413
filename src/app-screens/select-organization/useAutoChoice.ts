import { useEffect, useRef, useState } from 'react'

import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { DeepLinkHelper } from '@/app-core/links/DeepLinkHelper'
import { LegacyDeepLinkType } from '@/app-core/links/legacyLinks'

type Options = {
  organizations: readonly LinkedOrganization[] | undefined
  /** Not before the earlier session has ended: its end would take the new one along. */
  isReady: boolean
  choose: (organization: LinkedOrganization, options: { replace: boolean }) => Promise<boolean>
}

/** A link that names an organisation leads on by itself. */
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
