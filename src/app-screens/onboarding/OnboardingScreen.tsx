import { router } from 'expo-router'
import { StyleSheet } from 'react-native'

import { OnboardingStore } from '@/app-core/onboarding/OnboardingStore'
import { routeBack } from '@/app-core/routing/navigation'
import type { PlanTripStartFlowStep } from '@/app-core/routing/planTripStartFlow'
import { routeToNextStep } from '@/app-screens/plan-trip/stores/routeToNextStep'
import { Page } from '@/design-system/layout/Page'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { OnboardingView } from './OnboardingView'

type Props = {
  /** What else the rider passes before planning a trip. */
  flow?: PlanTripStartFlowStep[]
  returnTo?: string
}

/** Explains the service to riders, before their first trip or when they ask. */
export function OnboardingScreen({ flow, returnTo }: Props) {
  function finish() {
    OnboardingStore.setOnboardingAsCompleted()
    if (flow) routeToNextStep('Onboarding', { flow })
    else if (returnTo) router.replace(returnTo)
    else routeBack()
  }

  return (
    <Page style={styles.screen}>
      <OnboardingView onFinish={finish} />
    </Page>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeColors.backgroundSecondary },
})
