import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'

import type { Organization } from '@quillon/api-client/records/organization'

import { getOnboarding } from '@/app-core/api/riders'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { ServiceStore } from '../../plan-trip/stores/ServiceStore'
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
    queryFn: async () => (await getOnboarding()).data,
    staleTime: Infinity,
  })
  const { isPoolingEnabled } = ServiceStore

  const steps = useMemo(() => {
    const own = restructureOnboardingFlow(
      guides?.[0]?.steps ?? [],
      LanguageHelper.getCurrentLanguageCode(),
      organization?.defaultLocale,
    )
    if (own.length > 0 || !organization) return own
    return getDefaultSteps({ brandName: organization.name, isPoolingEnabled })
  }, [guides, organization, isPoolingEnabled])

  return { steps, isLoading }
}
