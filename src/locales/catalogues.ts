import type { Language } from '@quillon/localization/languages'
import type { CatalogueLoader } from '@quillon/localization/Translator'

/**
 * The languages besides English. A catalogue is a file of its own with the English keys, any of
 * which may be missing, and is fetched only by a device that speaks its language:
 *
 *     ja: async () => (await import('./ja.json')).default,
 */
export const catalogues: { readonly [code in Exclude<Language, 'en'>]?: CatalogueLoader } = {
  am: async () => (await import('./am.json')).default,
  ca: async () => (await import('./ca.json')).default,
  de: async () => (await import('./de.json')).default,
  es: async () => (await import('./es.json')).default,
  fr: async () => (await import('./fr.json')).default,
  hi: async () => (await import('./hi.json')).default,
  hmn: async () => (await import('./hmn.json')).default,
  hy: async () => (await import('./hy.json')).default,
  is: async () => (await import('./is.json')).default,
  ja: async () => (await import('./ja.json')).default,
  ko: async () => (await import('./ko.json')).default,
  nb: async () => (await import('./nb.json')).default,
  nn: async () => (await import('./nn.json')).default,
  pt: async () => (await import('./pt.json')).default,
  ru: async () => (await import('./ru.json')).default,
  so: async () => (await import('./so.json')).default,
  sv: async () => (await import('./sv.json')).default,
  vi: async () => (await import('./vi.json')).default,
  zh: async () => (await import('./zh.json')).default,
}
