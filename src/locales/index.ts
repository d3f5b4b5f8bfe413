import { createAtom } from 'mobx'

import { Translator } from '@quillon/localization/Translator'

import { catalogues } from './catalogues'
import { english } from './english'
import { LanguageHelper } from './LanguageHelper'

/** Whatever reads texts as it is drawn is drawn again, where it stands, when they come late. */
export const lateTexts = createAtom('late texts')

class ObservedTranslator extends Translator<typeof english> {
  protected override lookUp(...text: Parameters<Translator<typeof english>['lookUp']>) {
    lateTexts.reportObserved()
    return super.lookUp(...text)
  }
}

/** The app speaks the language that the device had when the app started. */
export const translate = new ObservedTranslator(
  english,
  catalogues,
  LanguageHelper.getCurrentLanguageCode(),
)

/**
 * Every text of the app: `st.common.alertOk()`, `st.common.forDate({ date })`. Call them as they are
 * drawn: as a file loads, its texts may still be on their way, and would stay English.
 */
export const st = translate.st
