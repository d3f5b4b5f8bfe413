/*
 * Gives the framed FileInput an upload that checks the file's type first and keeps count of those
 * running, from which the uploading state is derived.
 */
import { useState } from 'react'

import { ACCEPTED_FILE_UPLOAD_MIME_TYPES } from '@quillon/http-client-utils/files'

import { FileInput, type FileInputProps, type Upload } from './FileInput'
import { asField } from '../fields/asField'
import type { FieldProps } from '../fields/FieldWrapper'

export type FileFieldProps = FieldProps<Omit<FileInputProps, 'uploading'>>

/**
 * Made once, outside the component: a new type on each render would remount the input and lose its
 * pick numbers.
 */
const FramedInput = asField(FileInput)

/** A labelled file, uploaded as soon as it is picked. */
export function FileField({ upload, ...rest }: FileFieldProps) {
  // A count, as uploads can overlap: when one of two ends, 1 is left and the field still shows as
  // uploading.
  const [runningUploads, setRunningUploads] = useState(0)

  const uploadAccepted: Upload = async (file) => {
    // Some pickers offer every file, whatever was asked for.
    if (!ACCEPTED_FILE_UPLOAD_MIME_TYPES.includes(file.type)) {
      // Thrown before the count goes up; FileInput catches it and shows an alert.
      throw new Error('Invalid MIME type uploaded')
    }
    setRunningUploads((count) => count + 1)
    try {
      return await upload(file)
    } finally {
      setRunningUploads((count) => count - 1)
    }
  }

  return <FramedInput {...rest} upload={uploadAccepted} uploading={runningUploads > 0} />
}
