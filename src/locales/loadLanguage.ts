import { Language } from '@quillon/localization/languages'
import { settleWithin } from '@quillon/time/settleWithin'

import { setPageLanguage } from '@/device/page-language'

import { catalogues } from './catalogues'
import { lateTexts, translate } from './index'
import { LanguageHelper } from './LanguageHelper'

/** A rider reads English sooner than nothing. */
const longestMilliseconds = 4000
const pauseMilliseconds = 5000

async function loadTexts() {
  const code = LanguageHelper.getCurrentLanguageCode()
  await translate.load(code)
  setPageLanguage(Object.hasOwn(catalogues, code) ? code : Language.English)
}

/** In browsers they are files of their own, which may not come the first time. */
async function loadUntilThere(load: () => Promise<unknown>): Promise<void> {
  try {
    await load()
  } catch {
    await new Promise((resolve) => setTimeout(resolve, pauseMilliseconds))
    await loadUntilThere(load)
  }
}

/**
 * Brings the texts and dates of the device's language. Never fails, and lets nobody wait for long:
 * what is on the screen by then is drawn in them when they come, and keeps what the rider has typed.
 */
export async function loadLanguage(): Promise<void> {
  let isLate = false
  const loading = Promise.all([loadTexts, LanguageHelper.setupDateLocale].map(loadUntilThere))
  void loading.then(() => {
    if (isLate) lateTexts.reportChanged()
  })
  await settleWithin(longestMilliseconds, () => loading, undefined)
  isLate = true
}
