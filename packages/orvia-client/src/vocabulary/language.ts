import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The languages of the translation service; the app's own list is another. */
export const Language = defineEnum(
  ['en', 'fr', 'zh-TW', 'zh-CN', 'es', 'de', 'nb', 'nn', 'ja', 'ca', 'is', 'sv', 'pt'],
  {
    English: 'en',
    French: 'fr',
    ChineseTraditional: 'zh-TW',
    ChineseSimplified: 'zh-CN',
    Spanish: 'es',
    German: 'de',
    NorwegianBokmal: 'nb',
    NorwegianNynorsk: 'nn',
    Japanese: 'ja',
    Catalan: 'ca',
    Icelandic: 'is',
    Swedish: 'sv',
    Portuguese: 'pt',
  },
)
export type Language = EnumValue<typeof Language>
