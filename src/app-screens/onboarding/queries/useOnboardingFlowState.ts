import { useQuery } from '@tanstack/react-query'
import { useEffect, useMemo, useState } from 'react'

import type { RiderOnboardingStep } from '@quillon/api-client/client/riderOnboardingFlow'
import type { Organization } from '@quillon/api-client/records/organization'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { readSeconds } from '@/app-core/clients/timeouts'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { getDefaultSteps } from '../rules/getDefaultSteps'
import { restructureOnboardingFlow, type OnboardingStep } from '../rules/restructureOnboardingFlow'

export const OnboardingFlowQueryKey = 'onboardingFlow'

type Given = { organization: Organization | null }

/** The pages of the rider guide: the organisation's own, else those that come with the app. */
export function useOnboardingFlowState({ organization }: Given): {
  steps: OnboardingStep[]
  isLoading: boolean
} {
  const { data: guides, isLoading } = useQuery({
    queryKey: [OnboardingFlowQueryKey, organization?.id],
    queryFn: async () => (await ApiClientBuilder.build().riderOnboardingFlow.list({})).data,
    staleTime: Infinity,
  })
  const isReady = useWaitedLong() || !isLoading
  // The pages are chosen once: a guide that arrives later must not replace what is being read.
  const [ownSteps, setOwnSteps] = useState<RiderOnboardingStep[]>()
  if (!ownSteps && isReady) setOwnSteps(guides?.[0]?.steps ?? [])

  const { name: brandName, defaultLocale } = organization ?? {}
  const { isPoolingEnabled } = ServiceStore
  const steps = useMemo(() => {
    if (!ownSteps) return []
    const language = LanguageHelper.getCurrentLanguageCode()
    const own = restructureOnboardingFlow(ownSteps, language, defaultLocale)
    if (own.length > 0 || brandName === undefined) return own
    return getDefaultSteps({ brandName, isPoolingEnabled })
  }, [ownSteps, brandName, defaultLocale, isPoolingEnabled])

  return { steps, isLoading: !isReady && !ownSteps }
}

/**
 * The query may go on trying for minutes. After some seconds the built-in guide is shown instead.
 */
function useWaitedLong() {
  const [hasWaited, setWaited] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setWaited(true), readSeconds * 1000)
    return () => clearTimeout(timer)
  }, [])
  return hasWaited
}
