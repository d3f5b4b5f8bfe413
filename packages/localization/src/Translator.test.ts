/*
 * Tests the package through its index, with three small catalogues: fallback to English, variants
 * by context and count, switching of languages, and catalogues that are loaded later. A translator
 * remembers its active language, so each test that needs one builds its own.
 */
import {
  buildLocalizableMessage,
  getTranslationFromEnum,
  LanguageLocaleMap,
  LocaleLanguageMap,
  replaceReservedSeparators,
  Translator,
} from './index'

/**
 * The endings `_arrive` and `_other` mark variants that i18next picks by context and by plural.
 * `{{ns}}` bears the name of an i18next option on purpose: the value must fill the text and not
 * change where it is looked up.
 */
const english = {
  common: { ok: 'OK', cancel: 'Cancel' },
  screens: {
    search: {
      leaveTime: 'Leave {{time}}',
      leaveTime_arrive: 'Arrive {{ time }} at {{place}}',
      rider: '{{count}} rider',
      rider_other: '{{count}} riders',
      route: 'Line {{ns}}',
    },
  },
  enums: { tagType: { onTime: 'On Time' } },
}
/**
 * `cancel` is empty, not missing, so German gives an empty text and not the English one. `rider`
 * and the "arrive" variant are really missing.
 */
const german = {
  common: { ok: 'Gut', cancel: '' },
  screens: { search: { leaveTime: 'Abfahrt {{time}}' } },
  enums: { tagType: { onTime: 'Pünktlich' } },
}
const japanese = { common: { ok: 'はい' } }

const build = (languageCode?: string) =>
  new Translator(english, { de: german, ja: japanese }, languageCode)

// There is no catalogue for "fi", so the constructor settles on English, as it does without a
// code.
test.each([
  ['de', 'Gut', ''],
  ['ja', 'はい', 'Cancel'],
  ['fi', 'OK', 'Cancel'],
  [undefined, 'OK', 'Cancel'],
])('texts in %s fall back to English key by key', (languageCode, ok, cancel) => {
  const { st } = build(languageCode)
  expect([st.common.ok(), st.common.cancel()]).toEqual([ok, cancel])
})

test('values fill their placeholders as they are and leave the others as written', () => {
  const { leaveTime, route } = build().st.screens.search
  expect(leaveTime()).toBe('Leave {{time}}')
  // A value that was put in isn't read again: its `{{place}}` stays although `place` is given,
  // `$&` isn't taken as a replacement pattern, and the markup isn't escaped.
  expect(leaveTime({ time: '<b>$& {{place}}', place: 'x' })).toBe('Leave <b>$& {{place}}')
  // A value given as undefined empties its placeholder, while one that isn't given leaves it
  // standing.
  expect(leaveTime({ time: undefined })).toBe('Leave ')
  expect(leaveTime({ time: 9, context: 'arrive' })).toBe('Arrive 9 at {{place}}')
  expect(route({ ns: 7 })).toBe('Line 7')
})

test('context and count pick a variant, of the active language first', () => {
  const { rider, leaveTime } = build().st.screens.search
  // Only a numeric count chooses a plural. The text '2' still fills the placeholder, but of the
  // plain key, hence "2 rider".
  expect([rider({ count: 1 }), rider({ count: 2 }), rider({ count: '2' })]).toEqual([
    '1 rider',
    '2 riders',
    '2 rider',
  ])
  expect(leaveTime({ time: 9, context: 'never' })).toBe('Leave 9')
  const inGerman = build('de').st.screens.search
  // German has no "arrive" variant, yet its plain text comes before the English variant: a
  // language's keys are all tried before the next language is.
  expect(inGerman.leaveTime({ time: 9, context: 'arrive' })).toBe('Abfahrt 9')
})

test('a language code switches every later text, `in` only the one', () => {
  const { st } = build()
  expect([st.common.ok.in('de'), st.common.ok()]).toEqual(['Gut', 'OK'])
  // The code in the first call stays active, so the second gives Japanese without naming it.
  expect([st.common.ok({}, 'ja'), st.common.ok()]).toEqual(['はい', 'はい'])
})

test('a key finds its text or nothing', () => {
  const translate = build('de')
  expect(translate.translateByKey('common:ok')).toBe('Gut')
  // A key without a section is looked up in `common`; Japanese lacks this one, so English answers.
  expect(translate.translateByKey('cancel', 'ja')).toBe('Cancel')
  // Japanese is still active from the line before and has no `screens` at all.
  expect(translate.translateByKey('screens:search.leaveTime')).toBe('Leave {{time}}')
  // A group is not a text, so its key gives null just as an unknown one does.
  expect(translate.translateByKey('screens:search')).toBeNull()
  expect(translate.translateByKey('common:none')).toBeNull()
})

test('a group has no member for a name that it lacks', () => {
  const { tagType } = build().st.enums
  expect(getTranslationFromEnum('onTime', tagType, { lng: 'de' })).toBe('Pünktlich')
  // On an ordinary object this name would find the inherited constructor.
  expect(getTranslationFromEnum('constructor', tagType, { lng: 'de' })).toBeUndefined()
})

test('a catalogue that is loaded on demand replaces the English texts when it is there', async () => {
  let translate: Translator<typeof english> | undefined
  await new Promise((resolve) => {
    translate = new Translator(english, { de: async () => german }, 'de', resolve)
    // Runs before the loader's promise can settle, so English is still standing in.
    expect(translate.st.common.ok()).toBe('OK')
  })
  expect(translate?.st.common.ok()).toBe('Gut')
})

test('a catalogue that fails to come leaves English and can be asked for again', async () => {
  const load = jest.fn(async () => german).mockRejectedValueOnce(new Error('offline'))
  let translate: Translator<typeof english> | undefined
  // `onReady` receives the error as its argument, so this promise resolves with it and doesn't
  // reject.
  const error = await new Promise((resolve) => {
    translate = new Translator(english, { de: load }, 'de', resolve)
  })
  expect(error).toEqual(new Error('offline'))
  expect(translate?.st.common.ok()).toBe('OK')
  // A loader is dropped only after it has succeeded, so this calls it a second time. German was
  // the active language all along and shows without another switch.
  await translate?.load('de')
  expect(translate?.st.common.ok()).toBe('Gut')
})

test('a message keeps its values until its language is known', () => {
  const { leaveTime } = build().st.screens.search
  expect(buildLocalizableMessage(leaveTime, { time: 9 })('de')).toBe('Abfahrt 9')
  // A plain string has no translations and comes back unchanged, whatever the code.
  expect(buildLocalizableMessage('Leave {{time}}')('de')).toBe('Leave {{time}}')
})

test('separators of keys are written as their codes', () => {
  expect([replaceReservedSeparators('a:b.c'), replaceReservedSeparators(1.5)]).toEqual([
    'a%3Ab%2Ec',
    '1%2E5',
  ])
})

test('codes and English names lead to one another', () => {
  expect(LocaleLanguageMap.hmn).toBe('Hmong')
  expect(LanguageLocaleMap['chinese simplified']).toBe('zh')
  // As many names as codes: two languages with the same name would leave one entry fewer.
  expect(Object.keys(LanguageLocaleMap)).toHaveLength(20)
})
