/*
 * Shapes the requests and answers for translating one text or several and for detecting a
 * language. A translation must name its target language but may leave out the source.
 */
import type { Language } from '../vocabulary/language'

export type TranslateTextRequest = {
  text: string
  targetLanguage: Language
  sourceLanguage?: Language
}

export type TranslateTextResponse = {
  translatedText: string
}

export type TranslateTextsRequest = {
  texts: string[]
  targetLanguage: Language
  sourceLanguage?: Language
}

export type TranslateTextsResponse = {
  translatedTexts: string[]
}

export type DetectLanguageRequest = {
  text: string
}

export type DetectLanguageResponse = {
  detectedLanguage: Language
}
