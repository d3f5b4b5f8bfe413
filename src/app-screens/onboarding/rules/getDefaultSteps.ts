import { Constants } from '@/app-core/configuration/Constants'
import { st } from '@/locales'

import type { OnboardingStep } from './restructureOnboardingFlow'

type Service = { brandName: string; isPoolingEnabled: boolean }

/** The guide of organisations that have none of their own. */
export function getDefaultSteps({ brandName, isPoolingEnabled }: Service): OnboardingStep[] {
  const texts = st.screens.onBoarding
  const pages = [
    {
      title: texts.p1Title({ brandName }),
      text: isPoolingEnabled ? texts.p1Description() : texts.p1DescriptionNoPooling(),
    },
    { title: texts.p2Title(), text: texts.p2Description() },
    { title: texts.p3Title(), text: texts.p3Description() },
    { title: texts.p4Title(), text: texts.p4Description() },
    { title: texts.p5Title(), text: texts.p5Description(), isAboutPooling: true },
    { title: texts.p6Title(), text: texts.p6Description({ brandName }) },
  ]
  return pages
    .map((page, index) => ({
      ...page,
      id: `page-${index}`,
      source: Constants.GUIDE_PICTURES?.[index] ?? '',
    }))
    .filter(({ isAboutPooling }) => isPoolingEnabled || !isAboutPooling)
    .map(({ id, title, text, source }) => ({ id, title, text, altText: title, source }))
}
