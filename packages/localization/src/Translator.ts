import { createInstance } from 'i18next'

import { makeTranslator, type Accessor, type Catalogue, type TextValues } from './accessor'
import { Language } from './languages'

/** Brings a catalogue that isn't part of the start: `async () => (await import('./ja.json')).default`. */
export type CatalogueLoader = () => Promise<Catalogue>

type CatalogueSources = Readonly<Record<string, Catalogue | CatalogueLoader>>

/**
 * Gives every text of the default catalogue in the active language, and in English where that
 * language lacks it or its catalogue is still on its way.
 *
 *     const translate = new Translator(en, { ja: loadJapanese }, 'ja', startTheApp)
 *     translate.st.common.buttonCancel()
 */
export class Translator<Texts extends Catalogue> {
  readonly fallbackLng = Language.English
  private readonly i18n = createInstance()
  private readonly loaders = new Map<string, CatalogueLoader>()
  private translator: Accessor<Texts>

  /** `onReady` is called once the texts of the first language are there, or failed to come. */
  constructor(
    readonly defaultLanguage: Texts,
    catalogues: CatalogueSources,
    languageCode?: string,
    onReady: (error?: unknown) => void = () => {},
  ) {
    const sources: CatalogueSources = { [this.fallbackLng]: defaultLanguage, ...catalogues }
    const resources: Record<string, Catalogue> = {}
    for (const [code, source] of Object.entries(sources)) {
      if (typeof source === 'function') this.loaders.set(code, source)
      else resources[code] = source
    }
    const language =
      languageCode && Object.hasOwn(sources, languageCode) ? languageCode : this.fallbackLng
    void this.i18n.init({
      resources,
      lng: language,
      fallbackLng: this.fallbackLng,
      load: 'currentOnly',
      ns: ['screens', 'common'],
      defaultNS: 'common',
      nsSeparator: ':',
      keySeparator: '.',
      ignoreJSONStructure: false,
      interpolation: { escapeValue: false },
    })
    this.translator = this.buildAccessor()
    this.load(language).then(() => onReady(), onReady)
  }

  get st() {
    return this.translator
  }

  changeLanguage(languageCode: string) {
    this.activate(languageCode)
    this.translator = this.buildAccessor()
  }

  /** Fetches the catalogue of a language that is loaded on demand. After a failure, ask again. */
  async load(languageCode: string) {
    const loader = this.loaders.get(languageCode)
    if (!loader) return
    for (const [section, texts] of Object.entries(await loader())) {
      this.i18n.addResourceBundle(languageCode, section, texts)
    }
    this.loaders.delete(languageCode)
  }

  translateByKey(fullKey: string, languageCode?: string) {
    if (languageCode) this.activate(languageCode)
    return this.i18n.exists(fullKey, { returnObjects: false }) ? this.lookUp(fullKey) : null
  }

  private activate(languageCode: string) {
    if (languageCode === this.i18n.language) return
    void this.i18n.changeLanguage(languageCode)
    this.load(languageCode).catch(() => {}) // English stands in
  }

  private buildAccessor() {
    return makeTranslator(this.defaultLanguage, (fullKey) =>
      Object.assign(
        (values?: TextValues, languageCode?: string) => {
          if (languageCode) this.activate(languageCode)
          return this.lookUp(fullKey, values)
        },
        {
          in: (languageCode: string, values?: TextValues) =>
            this.lookUp(fullKey, values, languageCode),
        },
      ),
    )
  }

  protected lookUp(fullKey: string, values: TextValues = {}, languageCode?: string) {
    const { context, count } = values
    return this.i18n.t(fullKey, {
      lng: languageCode,
      context: typeof context === 'string' ? context : undefined,
      count: typeof count === 'number' ? count : undefined,
      // Apart from the options, so that a placeholder may bear the name of one.
      replace: Object.fromEntries(
        Object.entries(values).map(([name, value]) => [name, value ?? '']),
      ),
      nest: false,
    })
  }
}
