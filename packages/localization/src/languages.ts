/*
 * Holds the codes of the system's languages and the maps between code and English name. The first
 * map is written out with the codes of `Language` as keys, and the second is computed from it, so
 * within this module a new language needs an entry in `Language` and one in `LocaleLanguageMap`.
 * Names must differ even in small letters, or the later one would replace the earlier in the
 * computed map.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

/** The languages that the system has texts for. */
export const Language = {
  English: 'en',
  Norwegian: 'nb',
  NorwegianNynorsk: 'nn',
  Japanese: 'ja',
  German: 'de',
  Spanish: 'es',
  Catalan: 'ca',
  Icelandic: 'is',
  Swedish: 'sv',
  French: 'fr',
  Portuguese: 'pt',
  Chinese: 'zh',
  Somali: 'so',
  Hmong: 'hmn',
  Vietnamese: 'vi',
  Korean: 'ko',
  Amharic: 'am',
  Hindi: 'hi',
  Armenian: 'hy',
  Russian: 'ru',
} as const
/**
 * Bears the object's name, so that one import brings both the value and the type.
 */
export type Language = EnumValue<typeof Language>

/** The English name of each language, by its code. */
export const LocaleLanguageMap = {
  [Language.English]: 'English',
  [Language.Norwegian]: 'Norwegian',
  [Language.NorwegianNynorsk]: 'Norwegian Nynorsk',
  [Language.Japanese]: 'Japanese',
  [Language.German]: 'German',
  [Language.Spanish]: 'Spanish',
  [Language.Catalan]: 'Catalan',
  [Language.Icelandic]: 'Icelandic',
  [Language.Swedish]: 'Swedish',
  [Language.French]: 'French',
  [Language.Portuguese]: 'Portuguese',
  [Language.Chinese]: 'Chinese Simplified',
  [Language.Somali]: 'Somali',
  [Language.Hmong]: 'Hmong',
  [Language.Vietnamese]: 'Vietnamese',
  [Language.Korean]: 'Korean',
  [Language.Amharic]: 'Amharic',
  [Language.Hindi]: 'Hindi',
  [Language.Armenian]: 'Armenian',
  [Language.Russian]: 'Russian',
} as const

/**
 * `Object.fromEntries` knows its keys only as strings, so the cast below rests on this type doing
 * what `toLowerCase()` does: "Chinese Simplified" becomes "chinese simplified".
 */
type LanguageName = Lowercase<EnumValue<typeof LocaleLanguageMap>>

/** The code of each language, by its English name in small letters. */
export const LanguageLocaleMap = Object.fromEntries(
  Object.entries(LocaleLanguageMap).map(([code, name]) => [name.toLowerCase(), code]),
) as Readonly<Record<LanguageName, Language>>
