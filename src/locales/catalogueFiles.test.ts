/*
 * Reads the catalogues that lie beside this test and holds each against the English one. `flatten`
 * turns a nested catalogue into pairs of dotted key and text, so that two languages can be
 * compared key by key. The two finders return lists of faults instead of throwing, so one failed
 * run names all that they found. A key that a language lacks is allowed, except among the forms of
 * `leaveTime` and where a whole sentence would stay English.
 */
import { readdirSync, readFileSync } from 'fs'
import path from 'path'

import { catalogues } from './catalogues'

type Texts = { [name: string]: string | Texts }

const read = (language: string): Texts =>
  JSON.parse(readFileSync(path.join(__dirname, `${language}.json`), 'utf8'))

/**
 * `{ common: { buttonCancel: 'Abbrechen' } }` becomes `[['common.buttonCancel', 'Abbrechen']]`;
 * `before` carries the path with its closing dot.
 */
const flatten = (node: Texts, before = ''): [string, string][] =>
  Object.entries(node).flatMap(([name, value]) =>
    typeof value === 'string'
      ? [[before + name, value] as [string, string]]
      : flatten(value, `${before}${name}.`),
  )

const languages = readdirSync(__dirname)
  .filter((file) => file.endsWith('.json') && file !== 'en.json')
  .map((file) => path.basename(file, '.json'))
const english = new Map(flatten(read('en')))

/** Texts that say the same with fewer of the values that they are given. */
const leavingOut: Partial<Record<string, Record<string, string[]>>> = {
  de: { 'screens.tip.tipPercentage': ['tipPercentage'], 'screens.tip.addATipForDriver': [] },
  ja: {
    'screens.tip.tipPercentage': ['tipPercentage'],
    'screens.scheduleViewer.hidePreviousStop': [],
    'screens.scheduleViewer.showPreviousStop': [],
    'components.rideOptionsCard.selectServiceButton': [],
    'components.deleteAccountAlert.description': ['days'],
    'components.homeCardWrapper.searchPrompt': [],
    'screens.onBoarding.p6Description': [],
    'screens.alternativeTripTimes.tripTo': [],
    'components.journey.previousStopDescription': [],
  },
}

/**
 * Sorted, since a translation may put its values in another order. Repeated names stay, so they
 * have to be repeated equally often.
 */
const placeholdersOf = (text: string) =>
  [...text.matchAll(/\{\{ ?(\w+) ?\}\}/g)].map(([, name]) => name!).sort()

const edgesOf = (text: string) => [text.match(/^\s*/)![0], text.match(/\s*$/)![0]]

/** Chinese has no blank between sentences. */
const joins = (language: string, key: string) =>
  language === 'zh' && key.endsWith('.termsAndConditions')

function findFaults(language: string): string[] {
  const texts = flatten(read(language))
  const keys = new Set(texts.map(([key]) => key))
  return texts.flatMap(([key, text]) => {
    const source = english.get(key)
    if (source === undefined) return [`${key}: there is no such text`]
    // An entry in `leavingOut` replaces the English names altogether: an empty list demands a text
    // without placeholders. The copy keeps `sort` from reordering the table.
    const wanted = leavingOut[language]?.[key]?.slice().sort() ?? placeholdersOf(source)
    const isBlank = language === 'ja' && text === '　'
    // `x.leaveTime_arrive` and `x.leaveTime` both give `x.leaveTime`, so any one form calls for
    // all three.
    const together = key.replace(/leaveTime(_\w+)?$/, 'leaveTime')
    const faults = {
      'other placeholders': String(placeholdersOf(text)) !== String(wanted),
      'a broken placeholder': /[{}]/.test(text.replace(/\{\{ ?\w+ ?\}\}/g, '')),
      'other blanks at its ends':
        !isBlank && !joins(language, key) && String(edgesOf(text)) !== String(edgesOf(source)),
      'letters in pieces': text !== text.normalize('NFC'),
      'no text': text === '' && source !== '',
      'only some of its forms':
        together.endsWith('leaveTime') &&
        !['', '_leave', '_arrive'].every((form) => keys.has(together + form)),
    }
    return Object.entries(faults).flatMap(([fault, is]) => (is ? [`${key}: ${fault}`] : []))
  })
}

test('each language that has a file is offered to the devices that speak it', () => {
  // Fails both ways: for a file without a loader and for a loader without a file.
  expect(Object.keys(catalogues).sort()).toEqual(languages.sort())
})

/** English stands in for a word that is the same in both languages, never for a whole sentence. */
function findEnglishSentences(language: string): string[] {
  const keys = new Set(flatten(read(language)).map(([key]) => key))
  // More than three runs of Latin letters, once the placeholders are gone.
  const isSentence = (text: string) =>
    (text.replaceAll(/\{\{.*?\}\}/g, '').match(/[a-z]+/gi)?.length ?? 0) > 3
  return flatten(read('translated/en')).flatMap(([key, text]) =>
    english.has(key) && isSentence(text) && !keys.has(key) && !key.startsWith('screens.developer')
      ? [key]
      : [],
  )
}

// English is held against itself too, which still finds broken placeholders, split letters and
// lacking forms.
test.each(['en', ...languages])('%s says what the English texts say', (language) => {
  expect(findFaults(language)).toEqual([])
})

test.each(languages)('%s leaves no rider a sentence in English', (language) => {
  expect(findEnglishSentences(language)).toEqual([])
})
