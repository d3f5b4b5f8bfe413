import { Translator } from '@quillon/localization/Translator'

import { catalogues } from './catalogues'
import { english } from './english'
import { LanguageHelper } from './LanguageHelper'

/** The app speaks the language that the device had when the app started. */
export const translate = new Translator(
  english,
  catalogues,
  LanguageHelper.getCurrentLanguageCode(),
)

/**
 * Every text of the app: `st.common.alertOk()`, `st.common.forDate({ date })`. Call them as they are
 * drawn: as a file loads, its texts may still be on their way, and would stay English.
 */
export const st = translate.st
