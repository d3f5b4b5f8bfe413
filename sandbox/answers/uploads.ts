import { z } from 'zod'

import { IUploadPhotoOptionsSchema } from '@quillon/api-client/vocabulary/uploadSchemas'

import { answer } from '../core/answer'
import type { World } from '../core/World'

function keep(world: World, file: File) {
  const id = world.draws.uuid()
  world.files.set(id, file)
  return id
}

const json = z.string().transform((text, context) => {
  try {
    return JSON.parse(text) as unknown
  } catch {
    context.addIssue('Not JSON')
    return z.NEVER
  }
})

export const uploads = [
  answer('POST /upload/photo', {
    isForm: true,
    body: {
      upload: z.file().mime(['image/jpeg', 'image/png']),
      options: json.pipe(IUploadPhotoOptionsSchema.strict()).optional(),
    },
    reply: ({ world, origin, body }) => ({
      url: `${origin}/sandbox/files/${keep(world, body.upload)}`,
    }),
  }),

  answer('POST /upload/file', {
    isForm: true,
    body: { upload: z.file() },
    reply: ({ world, body: { upload } }) => ({
      id: keep(world, upload),
      name: upload.name,
      size: upload.size,
      format: upload.type,
    }),
  }),
]
