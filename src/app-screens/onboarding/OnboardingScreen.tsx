import { router } from 'expo-router'
import { StyleSheet, View } from 'react-native'

import { OnboardingStore } from '@/app-core/onboarding/OnboardingStore'
import { routeBack } from '@/app-core/routing/navigation'
import type { PlanTripStartFlowStep } from '@/app-core/routing/planTripStartFlow'
import { routeToNextStep } from '@/app-screens/plan-trip/stores/routeToNextStep'
import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { OnboardingView } from './OnboardingView'

type Props = {
  /** What else the rider passes before planning a trip. */
  flow?: PlanTripStartFlowStep[]
  returnTo?: string
}

/** Explains the service to riders, before their first trip or when they ask. */
export function OnboardingScreen({ flow, returnTo }: Props) {
  const { top, bottom } = useSafeAreaInsetsWithDefault({ top: 8, bottom: 8 })

  function finish() {
    OnboardingStore.setOnboardingAsCompleted()
    if (flow) routeToNextStep('Onboarding', { flow })
    else if (returnTo) router.replace(returnTo)
    else routeBack()
  }

  return (
    <View style={[styles.screen, { paddingTop: top + 8, paddingBottom: bottom + 8 }]}>
      <OnboardingView onFinish={finish} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeColors.backgroundSecondary },
})
