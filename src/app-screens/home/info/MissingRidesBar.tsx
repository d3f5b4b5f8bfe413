import { View } from 'react-native'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { st } from '@/locales'

import { InfoBar } from './InfoBar'

type Props = { readings: readonly (() => Promise<unknown>)[] }

/** Nobody knows whether a trip is due, so home must not look as if there were none. */
export function MissingRidesBar({ readings }: Props) {
  const { isBusy, run } = useSingleRun()
  const readAgain = async () => void (await Promise.all(readings.map((read) => read())))
  return (
    <View role="alert">
      <InfoBar
        title={st.components.rideOptionsCard.ridesMissing()}
        subtitle={st.screens.login.retryLabel()}
        icon="rotate-right"
        isLoading={isBusy}
        onPress={() => void run(readAgain)}
      />
    </View>
  )
}
