import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { HomeScreenTripMode } from '@quillon/api-client/vocabulary/riderAppSettings'

import { useIsAwaited } from '@/app-core/queries/useIsAwaited'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useGetAppSettings } from '@/app-core/session/useGetAppSettings'
import { routeToStartPlanTrip } from '@/app-screens/plan-trip/stores/routeToStartPlanTrip'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { InputButton } from '@/design-system/inputs/InputButton'
import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Spinner } from '@/design-system/states/Spinner'
import { insetFocusRing } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { ImpactStyle } from '@/device/haptics/types'
import { st } from '@/locales'

const texts = st.components.homeCardWrapper

function getPrompt(isScheduled: boolean, firstName: string | null | undefined) {
  if (isScheduled) return texts.scheduleYourTripTo()
  const name = firstName?.trim()
  return name ? texts.searchPrompt({ name }) : texts.searchPromptUnauthenticated()
}

/** The way into planning a trip, for now or for later, as the organisation allows. */
export const HomeSearchBar = observer(function HomeSearchBar({
  style,
}: {
  style?: StyleProp<ViewStyle>
}) {
  const { organization, rider } = AuthenticatorHelper
  const { ScheduledAndLeaveNow, ScheduledOnly } = HomeScreenTripMode
  const settings = useGetAppSettings(organization?.id)
  const isUnknown = useIsAwaited(settings)
  const mode = isUnknown ? undefined : (settings.data?.homeScreenTripMode ?? ScheduledAndLeaveNow)
  const isScheduled = mode === ScheduledOnly
  const isTimeOffered =
    mode === ScheduledAndLeaveNow &&
    (ServiceStore.isLeaveAtAllowed || ServiceStore.isArriveByAllowed)

  const [isWaiting, setWaiting] = useState(false)
  const start = () => (isUnknown ? setWaiting(true) : routeToStartPlanTrip({}, isScheduled))
  useFocusCallback(() => {
    if (!isWaiting || isUnknown) return
    setWaiting(false)
    routeToStartPlanTrip({}, isScheduled)
  }, [isWaiting, isUnknown, isScheduled])
  // Whoever has gone elsewhere meanwhile isn't led away from there, nor when they come back.
  useFocusCallback(() => () => setWaiting(false))

  return (
    <View style={[styles.row, style]}>
      <InputButton
        autoFocus
        id="homeSearchBar"
        testID="searchBar"
        value={getPrompt(isScheduled, rider?.firstName)}
        leftSlot={
          isWaiting ? (
            <Spinner />
          ) : (
            <GlyphIconWrapper icon="search" size={16} color={ThemeColors.contentPrimary} />
          )
        }
        haptic={ImpactStyle.Light}
        onPress={start}
        style={styles.field}
      />
      {isTimeOffered && (
        <FocusPreservedHapticPressable
          id="home-search-bar-schedule-button"
          testID="schedule"
          aria-label={texts.scheduleAccessibilityLabel()}
          haptic={ImpactStyle.Light}
          onPress={() => routeToStartPlanTrip({}, true)}
          style={styles.clock}
        >
          <GlyphIconWrapper icon="clock" size={18} color={ThemeColors.contentPrimary} />
        </FocusPreservedHapticPressable>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 8,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  field: { flex: 1 },
  clock: {
    // As high as the field, which grows with its text.
    minWidth: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: ThemeColors.backgroundSecondary,
    ...insetFocusRing,
  },
})
