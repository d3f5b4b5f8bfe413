import type { RiderOnboardingStep } from '@quillon/api-client/client/riderOnboardingFlow'

/** One page of the rider guide. */
export type OnboardingStep = {
  id: string
  title: string
  text: string
  altText: string
  /** The picture's address. */
  source: string
}

/** The organisation's own guide as pages in the rider's language, else in the organisation's. */
export function restructureOnboardingFlow(
  steps: readonly RiderOnboardingStep[],
  language: string,
  defaultLanguage: string | undefined,
): OnboardingStep[] {
  const positions = [...new Set(steps.map(({ index }) => index))].sort((a, b) => a - b)
  return positions.flatMap((position) => {
    const inLanguage = (wanted: string | undefined) =>
      steps.find((step) => step.index === position && step.language === wanted)
    const own = inLanguage(language)
    const fallback = inLanguage(defaultLanguage)
    // Editors keep a page for each language, also where nobody has translated it.
    const step = [own, fallback].find((page) => page?.title || page?.text) ?? own ?? fallback
    if (!step) return []
    const { id, title, text, imageAltText: altText } = step
    return { id, title, text, altText, source: own?.imageUrl || fallback?.imageUrl || '' }
  })
}
