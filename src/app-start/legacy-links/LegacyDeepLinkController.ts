import { useEffect } from 'react'

import { DeepLinkHelper, type DeepLinkHandler } from '@/app-core/links/DeepLinkHelper'
import { LegacyDeepLinkType } from '@/app-core/links/legacyLinks'

import { openAuthLink } from './openAuthLink'
import { openEstimateLink } from './openEstimateLink'
import { openLoginLink } from './openLoginLink'

const openLink: DeepLinkHandler = async ({ type, params }) => {
  switch (type) {
    case LegacyDeepLinkType.Login:
      await openLoginLink(params)
      return true
    case LegacyDeepLinkType.Auth:
      return openAuthLink(params)
    case LegacyDeepLinkType.Estimate:
      await openEstimateLink(params)
      return true
  }
}

/** Acts on links of the older form, also on one that came before there were any screens. */
export function LegacyDeepLinkController() {
  useEffect(() => DeepLinkHelper.addHandler(openLink), [])
  return null
}
