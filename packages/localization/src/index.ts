export type { Accessor, Catalogue, TextLeaf, TextValues } from './accessor'
export { BrowserLanguageHelper } from './BrowserLanguageHelper'
export { Language, LanguageLocaleMap, LocaleLanguageMap } from './languages'
export {
  buildLocalizableMessage,
  getTranslationFromEnum,
  replaceReservedSeparators,
  type LocalizableMessage,
} from './messages'
export { Translator, type CatalogueLoader } from './Translator'
