import { useIsFocused } from 'expo-router'
import { View } from 'react-native'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { useAccessibilityAnnouncement } from '@/design-system/accessibility/useAccessibilityAnnouncement'
import { st } from '@/locales'

import { InfoBar } from './InfoBar'

type Props = { readings: readonly (() => Promise<unknown>)[] }

/** Nobody knows whether a trip is due, so home must not look as if there were none. */
export function MissingRidesBar({ readings }: Props) {
  const { isBusy, run } = useSingleRun()
  const title = st.components.rideOptionsCard.ridesMissing()
  // Phones don't tell of an alert by themselves. After another try in vain it is said again.
  const enabled = useIsFocused() && !isBusy
  useAccessibilityAnnouncement({ message: title, enabled, announcementDelay: 1000 })
  const readAgain = async () => void (await Promise.all(readings.map((read) => read())))
  return (
    <View role="alert">
      <InfoBar
        title={title}
        subtitle={st.screens.login.retryLabel()}
        icon="rotate-right"
        isLoading={isBusy}
        onPress={() => void run(readAgain)}
      />
    </View>
  )
}
