import type { RiderOnboardingStep } from '@quillon/api-client/client/riderOnboardingFlow'

import { getDefaultSteps } from './getDefaultSteps'
import { restructureOnboardingFlow } from './restructureOnboardingFlow'

const step = (index: number, language: string, imageUrl = '', title = 'Ferrow') =>
  ({ id: `${index}${language}`, index, language, imageUrl, title, text: '' }) as RiderOnboardingStep

test.each([
  ['gaps close', [step(2, 'en'), step(0, 'en')], ['0en', '2en']],
  ['the rider’s language wins', [step(0, 'en'), step(0, 'fr')], ['0fr']],
  ['an empty page is that of the organisation', [step(0, 'fr', '', ''), step(0, 'en')], ['0en']],
  ['a picture alone is in the rider’s', [step(0, 'en', 'a', ''), step(0, 'fr', 'b', '')], ['0fr']],
  ['a page in neither language is left out', [step(0, 'de'), step(1, 'en')], ['1en']],
  ['no steps, no pages', [], []],
])('%s', (_case, steps, ids) => {
  expect(restructureOnboardingFlow(steps, 'fr', 'en').map(({ id }) => id)).toEqual(ids)
})

test('a page without a picture takes that of the organisation’s language', () => {
  const [page] = restructureOnboardingFlow([step(0, 'fr'), step(0, 'en', 'a.png')], 'fr', 'en')
  expect(page).toMatchObject({ id: '0fr', source: 'a.png' })
})

test('without shared rides, the built-in guide doesn’t speak of them', () => {
  const pagesOf = (isPoolingEnabled: boolean) =>
    getDefaultSteps({ brandName: 'Ferrow', isPoolingEnabled })
  const pictures = (isPoolingEnabled: boolean) =>
    pagesOf(isPoolingEnabled).map(({ source }) => source.at(-1))
  expect(pictures(true)).toEqual(['1', '2', '1', '3', '4', '5'])
  expect(pictures(false)).toEqual(['1', '2', '1', '3', '5'])
  expect(JSON.stringify(pagesOf(false))).not.toMatch(/shar/i)
})
