/*
 * Gives the first two characters of the browser's preferred language, "en" for "en-GB", or English
 * if it names none.
 */
import { Language } from './languages'

export const BrowserLanguageHelper = {
  getCurrentLanguageCode() {
    const { languages, userLanguage, language }: Partial<Navigator> & { userLanguage?: string } =
      navigator
    return (languages?.[0] || userLanguage || language || Language.English).slice(0, 2)
  },
}
