/*
 * Tests the translator with a German catalogue of a single text, so that all others have to fall
 * back to English.
 */
import { st, translate } from '.'

// Jest lifts these mocks above the import, which matters because the translator asks for the
// device's language as its module loads.
jest.mock('@/device/locale', () => ({ getDeviceLanguageCode: () => 'de' }))
jest.mock('./catalogues', () => ({
  catalogues: { de: async () => ({ common: { buttonCancel: 'Abbrechen' } }) },
}))

test("texts come in the device's language, and in English where it lacks them", async () => {
  await translate.load('de')
  expect(st.common.buttonCancel()).toBe('Abbrechen')
  expect(st.common.buttonContinue()).toBe('Continue')
})

test('the time of a trip reads as its intent asks', () => {
  const { leaveTime } = st.components.rideOptionsCardBody
  expect(leaveTime({ time: 'Mon', context: 'arrive' })).toBe('Arrive Mon at')
  expect(leaveTime({ time: 'Mon' })).toBe('Leave Mon')
})

test('every placeholder is written so that it gets filled', () => {
  const misspelt: string[] = []
  // Serves as a walk through the nested texts: returning each value lets `stringify` go on into
  // it.
  JSON.stringify(translate.defaultLanguage, (key, text) => {
    const rest = typeof text === 'string' ? text.replace(/\{\{ ?\w+ ?\}\}/g, '') : ''
    if (/[{}]/.test(rest)) misspelt.push(key)
    return text
  })
  expect(misspelt).toEqual([])
})
