/** Tells screen readers, and whoever picks fonts, in which language the texts on screen are. */
export type SetPageLanguage = (languageCode: string) => void
