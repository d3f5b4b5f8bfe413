/*
 * Uploads picked files as multipart forms. Each method fills a new form, waits for appendFile,
 * then posts it and unwraps the body.
 */
import type { z } from 'zod'

import type { FileResponse } from '@quillon/http-client-utils/files'

import { appendFile } from './appendFile'
import { bodyOf } from './bodyOf'
import { defineOperations } from './defineResource'
import type { PickedFile } from './pickedFile'
import type { IUploadPhotoOptionsSchema } from '../vocabulary/uploadSchemas'

export type PhotoOptions = z.infer<typeof IUploadPhotoOptionsSchema>

export class UploadResource extends defineOperations() {
  async photo(
    file: PickedFile,
    options: PhotoOptions = { resizePhoto: true },
  ): Promise<{ url: string }> {
    const form = new FormData()
    // Must be awaited, or the form could be posted before the file is in it.
    await appendFile(form, file)
    // Form fields hold text, so the options go in as JSON. Options passed by a caller replace the
    // default whole, without merging.
    form.append('options', JSON.stringify(options))
    return bodyOf(this.agent.post('upload/photo', form))
  }

  async file(file: PickedFile, params?: object): Promise<FileResponse> {
    const form = new FormData()
    await appendFile(form, file)
    // The extra parameters go in the query, not the form.
    return bodyOf(this.agent.post('upload/file', form, { params }))
  }

  async publicFile(file: PickedFile, body: { organizationId: string }): Promise<unknown> {
    const form = new FormData()
    await appendFile(form, file)
    form.append('organizationId', body.organizationId)
    return bodyOf(this.agent.post('upload/publicFile', form))
  }
}
