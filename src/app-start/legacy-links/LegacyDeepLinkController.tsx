import { useSegments } from 'expo-router'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { DeepLinkHelper, type DeepLinkHandler } from '@/app-core/links/DeepLinkHelper'
import { LegacyDeepLinkType } from '@/app-core/links/legacyLinks'
import { findRouteArea } from '@/app-core/routing/routeAreas'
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
      return openEstimateLink(params)
  }
}

/** Acts on links of the older form, also on one that came before there were any screens. */
export function LegacyDeepLinkController() {
  const [isSigningIn, setIsSigningIn] = useState(false)
  /** A trip link has come while nobody was signed in. The sign-in ends when home opens. */
  const [isTripWaiting, setIsTripWaiting] = useState(false)

  useEffect(
    () =>
      DeepLinkHelper.addHandler(async (link) => {
        setIsSigningIn(
          link.type === LegacyDeepLinkType.Auth && !AuthenticatorHelper.isAuthenticated(),
        )
        try {
          const isTaken = await openLink(link)
          setIsTripWaiting(!isTaken && link.type === LegacyDeepLinkType.Estimate)
          return isTaken
        } finally {
          setIsSigningIn(false)
        }
      }),
    [],
  )

  const [group = ''] = useSegments()
  const isOnMap = findRouteArea(group) === 'map'
  useEffect(() => {
    if (isTripWaiting && isOnMap) void DeepLinkHelper.process()
  }, [isTripWaiting, isOnMap])

  if (!isSigningIn) return null
  // Covers the list of transit services while the link signs the rider in.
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
