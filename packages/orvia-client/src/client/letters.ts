/*
 * Client classes for letter templates and for the letters made from them for a case, with the
 * builders of GenericResource for the ordinary calls and one download of many letters.
 */
import { bodyOf } from '@quillon/api-client/client/bodyOf'
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { CaseLetter, Letter } from '../records/letters'
import type { CaseLetterQuery, LetterQuery } from '../records/queries'
import type { MailingAddressLabelStyle } from '../vocabulary/letter'

export class LetterResource extends GenericResource {
  readonly get = this.buildGet<Letter>()
  readonly list = this.buildList<Letter, LetterQuery>()
  readonly post = this.buildPost<Letter>()
  readonly patch = this.buildPatch<Letter>()
}

export class CaseLetterResource extends GenericResource {
  readonly get = this.buildGet<CaseLetter>()
  readonly list = this.buildList<CaseLetter, CaseLetterQuery>()
  readonly post = this.buildPost<CaseLetter>()
  readonly patch = this.buildPatch<CaseLetter>()

  /** A zip archive of at most 50 letters. */
  async download(body: { ids: string[]; labelStyle: MailingAddressLabelStyle }): Promise<Blob> {
    // Without responseType 'blob' the body would be read as text or JSON and the archive's bytes
    // would be lost.
    return bodyOf(this.agent.post(this.path('download'), body, { responseType: 'blob' }))
  }
}
