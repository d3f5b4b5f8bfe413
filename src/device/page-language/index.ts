import type { SetPageLanguage } from './types'

/** Phones take it from their own settings. */
export const setPageLanguage: SetPageLanguage = () => undefined
