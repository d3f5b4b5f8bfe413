import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { DeepLinkHelper, type DeepLinkHandler } from '@/app-core/links/DeepLinkHelper'
import { LegacyDeepLinkType } from '@/app-core/links/legacyLinks'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { FocusTrapWrapper } from '@/design-system/accessibility/FocusTrapWrapper'
import { Spinner } from '@/design-system/states/Spinner'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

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
  const [isSigningIn, setIsSigningIn] = useState(false)

  useEffect(
    () =>
      DeepLinkHelper.addHandler(async (link) => {
        setIsSigningIn(
          link.type === LegacyDeepLinkType.Auth && !AuthenticatorHelper.isAuthenticated(),
        )
        try {
          return await openLink(link)
        } finally {
          setIsSigningIn(false)
        }
      }),
    [],
  )
  if (!isSigningIn) return null
  // Who is being signed in needn't begin to choose a transit service.
  return (
    <FocusTrapWrapper asOverlay>
      <View style={styles.veil}>
        <Spinner size="large" />
      </View>
    </FocusTrapWrapper>
  )
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: ThemeColors.backgroundSecondary,
  },
})
