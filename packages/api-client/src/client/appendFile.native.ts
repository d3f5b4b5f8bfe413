import type { PickedFile } from './pickedFile'

/** Adds the file as the part "upload"; a phone reads it from its address while sending. */
export async function appendFile(form: FormData, file: PickedFile): Promise<void> {
  form.append('upload', file as unknown as Blob)
}
