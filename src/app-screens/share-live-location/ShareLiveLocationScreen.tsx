import { useCallback, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { LocationStore } from '@/app-core/location/LocationStore'
import { Logger } from '@/app-core/logging/Logger'
import { routeDismiss } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { Button } from '@/design-system/buttons/Button'
import { GlyphIconWrapper, type GlyphName } from '@/design-system/icons/GlyphIconWrapper'
import { ScrollingPage } from '@/design-system/layout/Page'
import { ListItem } from '@/design-system/rows/ListItem'
import { useIsOpen } from '@/design-system/screen/useIsOpen'
import { Heading } from '@/design-system/text/Heading'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'
import { useLocationStateVerification } from '@/map/location/useLocationStateVerification'

import { LocationPicture } from './LocationPicture'

type Props = {
  /** Where closing leads; without it, to what lies below. */
  returnTo?: string
  /** Whether the rider may close it without an answer, and comes back to it after one. */
  isDismissable?: boolean
}

const Benefit = ({ icon, title }: { icon: GlyphName; title: string }) => (
  <ListItem leftSlot={<GlyphIconWrapper icon={icon} size={20} />} title={title} />
)

/** Says what the rider gains by letting the app know the position, and asks for it. */
export function ShareLiveLocationScreen({ returnTo, isDismissable = false }: Props) {
  const { isLocationEnabled, isLocationServicesEnabled, isPermissionsRequestBlocked } =
    useLocationStateVerification()
  const onlySettingsHelp = isPermissionsRequestBlocked || !isLocationServicesEnabled
  const { isBusy, run } = useSingleRun()

  const isOpen = useIsOpen()
  const isClosed = useRef(false)
  const close = useCallback(() => {
    if (isClosed.current) return
    isClosed.current = true
    routeDismiss(returnTo)
  }, [returnTo])
  useFocusCallback(() => {
    if (isLocationEnabled) close()
  }, [isLocationEnabled, close])

  async function answer() {
    if (onlySettingsHelp) await LocationStore.tryToDirectToAppSettings()
    else await askForPermission()
    if (!isDismissable && isOpen()) close()
  }

  if (isLocationEnabled) return null
  const texts = st.screens.journey.journeyNavigator.locationSharing.noPermissionsModal
  return (
    <ScrollingPage style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.picture}>
        <LocationPicture />
      </View>
      <Heading variant="headingSmall">{texts.title()}</Heading>
      <View>
        <Benefit icon="location" title={texts.description1()} />
        <Benefit icon="van-shuttle" title={texts.description2()} />
        {AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RiderLocationSharing) && (
          <Benefit icon="location-arrow" title={texts.description3()} />
        )}
      </View>
      <Button
        text={onlySettingsHelp ? st.screens.permissions.openSettings() : st.common.buttonContinue()}
        isLoading={isBusy}
        onPress={() => void run(answer)}
      />
      {isDismissable && (
        <Button variant="tertiaryAlternate" text={st.common.close()} onPress={close} />
      )}
    </ScrollingPage>
  )
}

async function askForPermission() {
  try {
    await LocationStore.requestLocationPermission()
    await LocationStore.verifyPermissionsAndLocationServices()
  } catch (error) {
    Logger.error('Error while setting up location permissions for live location sharing', { error })
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeColors.backgroundSecondary },
  content: { flexGrow: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
  picture: { alignItems: 'center' },
})
