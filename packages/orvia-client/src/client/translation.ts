/*
 * Client for translating text and detecting its language. The three methods work alike: each posts
 * its request to a fixed path from Resources and returns the body of the answer. They share no
 * state and can be called in any order.
 */
import { bodyOf } from '@quillon/api-client/client/bodyOf'
import { defineOperations } from '@quillon/api-client/client/defineResource'

import type {
  DetectLanguageRequest,
  DetectLanguageResponse,
  TranslateTextRequest,
  TranslateTextResponse,
  TranslateTextsRequest,
  TranslateTextsResponse,
} from '../records/translation'
import { Resources } from '../vocabulary/resources'

export class TranslationResource extends defineOperations() {
  async translateText(body: TranslateTextRequest): Promise<TranslateTextResponse> {
    return bodyOf(this.agent.post(Resources.TranslateText, body))
  }

  /**
   * Takes many texts in one request, which saves a call of translateText for each.
   */
  async translateTexts(body: TranslateTextsRequest): Promise<TranslateTextsResponse> {
    return bodyOf(this.agent.post(Resources.TranslateTexts, body))
  }

  async detectLanguage(body: DetectLanguageRequest): Promise<DetectLanguageResponse> {
    return bodyOf(this.agent.post(Resources.TranslateDetect, body))
  }
}
