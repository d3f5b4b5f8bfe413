import { z } from 'zod'

import { SubjectType } from './upload'

/** Goes beside the photo that is uploaded. */
export const IUploadPhotoOptionsSchema = z.object({
  resizePhoto: z.boolean().optional(),
  subjectType: z.enum(SubjectType).optional(),
  subjectId: z.uuid().optional(),
})
