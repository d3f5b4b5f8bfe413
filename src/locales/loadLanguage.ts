import { Language } from '@quillon/localization/languages'
import { settleWithin } from '@quillon/time/settleWithin'

import { setPageLanguage } from '@/device/page-language'

import { catalogues } from './catalogues'
import { translate } from './index'
import { LanguageHelper } from './LanguageHelper'

/** A rider reads English sooner than nothing. What comes later is shown by the next screens. */
const longestMilliseconds = 4000

async function loadTexts() {
  const code = LanguageHelper.getCurrentLanguageCode()
  await translate.load(code)
  setPageLanguage(Object.hasOwn(catalogues, code) ? code : Language.English)
}

/** Brings the texts and dates of the device's language. Never fails, and lets nobody wait for long. */
export const loadLanguage = (): Promise<unknown> =>
  settleWithin(
    longestMilliseconds,
    () => Promise.all([loadTexts(), LanguageHelper.setupDateLocale()]),
    undefined,
  )
