import { observer } from 'mobx-react-lite'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { LocationStore } from '@/app-core/location/LocationStore'
import { routeTo } from '@/app-core/routing/navigation'
import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { showActionSheet } from '@/device/action-sheet'
import { ImpactStyle } from '@/device/haptics/types'
import { st } from '@/locales'

import { LocationHeadingIndicator } from './LocationHeadingIndicator'
import { usePlatformHeadingWatcher } from './usePlatformHeadingWatcher'

const texts = () => st.screens.journey.journeyNavigator.locationSharing

async function stopIfAgreed() {
  const choice = await showActionSheet({
    title: texts().stopSharingTitle(),
    options: [texts().stopSharing(), st.common.buttonCancel()],
    destructiveIndex: 0,
    cancelIndex: 1,
  })
  if (choice === 0) LocationStore.setIsLocationSharingEnabled(false)
}

/** Lets the driver see where the rider waits, or no longer. */
export const LocationShareButton = observer(function LocationShareButton({
  style,
}: {
  style?: StyleProp<ViewStyle>
}) {
  const isLocationEnabled = LocationStore.canShowCurrentLocation
  const isSharing = isLocationEnabled && LocationStore.isLocationSharingEnabled
  const { currentHeading, isHeadingAvailable } = usePlatformHeadingWatcher({
    enableWatching: isSharing,
  })
  const { titleNoPermissions, titleEnabled, titleDisabled, descriptionEnabled } = texts()

  const press = () => {
    if (!isLocationEnabled) routeTo('ShareLiveLocationModal', { params: { isDismissable: true } })
    else if (isSharing) void stopIfAgreed()
    else LocationStore.setIsLocationSharingEnabled(true)
  }

  return (
    <FocusPreservedHapticPressable
      haptic={ImpactStyle.Medium}
      onPress={press}
      style={[styles.card, style]}
    >
      <LocationHeadingIndicator
        enabled={isSharing}
        heading={isHeadingAvailable ? currentHeading : undefined}
      />
      <View style={styles.texts}>
        <Text variant="bodyMediumBold">
          {(isLocationEnabled ? (isSharing ? titleEnabled : titleDisabled) : titleNoPermissions)()}
        </Text>
        {isSharing && (
          <Text variant="bodySmall" color="contentSecondary">
            {descriptionEnabled()}
          </Text>
        )}
      </View>
    </FocusPreservedHapticPressable>
  )
})

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ThemeColors.borderPrimary,
    borderRadius: 16,
  },
  texts: { flexShrink: 1 },
})
