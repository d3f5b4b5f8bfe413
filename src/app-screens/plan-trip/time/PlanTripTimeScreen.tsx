import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { routeDismiss, routeTo } from '@/app-core/routing/navigation'
import type { PlanTripStartFlowStep } from '@/app-core/routing/planTripStartFlow'
import { TripIntentType } from '@/app-core/routing/tripVocabulary'
import { NavigationSubscreenHeader } from '@/design-system/headers/NavigationSubscreenHeader'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { useStoreQuery } from '@/design-system/states/useStoreQuery'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { SelectTripTime } from './SelectTripTime'
import { findRepeatedTimes } from '../rules/daylightSaving'
import { SelectTripTimeHelper } from '../rules/SelectTripTimeHelper'
import { PlanTripStore } from '../stores/PlanTripStore'
import { routeToNextStep } from '../stores/routeToNextStep'
import { ServiceStore } from '../stores/ServiceStore'
import { updatePlanTripParams } from '../stores/updatePlanTripParams'

/** Or missing: the rider may ask for any time then. */
const areServicesKnown = () => ServiceStore.isLoaded || ServiceStore.update.isMissing || undefined

/** Asks when the trip shall be. */
export const PlanTripTimeScreen = observer(function PlanTripTimeScreen({
  flow,
}: {
  flow?: PlanTripStartFlowStep[]
}) {
  const { top } = useSafeAreaInsets()
  const segments = SelectTripTimeHelper.buildTimeSegments()
  const params = PlanTripStore.partialParams ?? {}
  const services = useStoreQuery({
    read: areServicesKnown,
    load: ServiceStore.update,
    isAwaited: () => ServiceStore.update.isAwaited,
  })

  const confirm = (ts: number, intentType: TripIntentType) => {
    if (intentType !== TripIntentType.LeaveNow && findRepeatedTimes(ts)) {
      routeTo('PlanTripTimeDstFallback', { params: { requestedTs: ts, intentType, flow } })
      return
    }
    updatePlanTripParams(ts, intentType)
    if (flow) routeToNextStep('Time', { flow })
    else routeDismiss()
  }
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <NavigationSubscreenHeader hideBorder />
      <LoadedContent query={services}>
        {() =>
          segments.length > 0 ? (
            <SelectTripTime
              // The time may have been settled on another screen.
              key={`${params.pickupTs} ${params.dropoffTs}`}
              segments={segments}
              params={params}
              onConfirm={confirm}
            />
          ) : (
            <Text s18 textCenter style={styles.none}>
              {st.screens.selectTripTime.noServiceError()}
            </Text>
          )
        }
      </LoadedContent>
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeColors.backgroundPrimary },
  none: { marginTop: 25, paddingHorizontal: 16 },
})
