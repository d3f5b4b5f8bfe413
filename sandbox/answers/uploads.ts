/*
 * Takes riders' uploads and keeps them in the memory of the running world. A photo is first
 * rebuilt with the type that its leading bytes show, while any other file is kept as it came. Both
 * routes store through one helper, and the id it returns is what `/sandbox/files/:id` later looks
 * up.
 */
import { z } from 'zod'

import { IUploadPhotoOptionsSchema } from '@quillon/api-client/vocabulary/uploadSchemas'
import { BadRequestError } from '@quillon/error-types/requestErrors'

import { answer } from '../core/answer'
import { json } from '../core/query'
import type { World } from '../core/World'

function keep(world: World, file: File) {
  // The id comes from the world's seeded draws, so the same calls in the same order give the same
  // ids.
  const id = world.draws.uuid()
  world.files.set(id, file)
  return id
}

const signatures = { 'image/jpeg': 'ffd8ff', 'image/png': '89504e47' }

/** The picture as what it is: phones name its type wrongly, so the platform looks into it. */
async function asPicture(file: File): Promise<File> {
  // Four bytes give eight hex digits, enough for the longer signature. An empty file gives an
  // empty text, which matches neither and is refused.
  const start = Buffer.from(await file.slice(0, 4).arrayBuffer()).toString('hex')
  const [type] =
    Object.entries(signatures).find(([, signature]) => start.startsWith(signature)) ?? []
  if (!type) throw new BadRequestError('The file is no picture')
  return new File([file], file.name, { type })
}

export const uploads = [
  answer('POST /upload/photo', {
    isForm: true,
    body: {
      upload: z.file(),
      options: json.pipe(IUploadPhotoOptionsSchema.strict()).optional(),
    },
    reply: async ({ world, origin, body }) => ({
      url: `${origin}/sandbox/files/${keep(world, await asPicture(body.upload))}`,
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
