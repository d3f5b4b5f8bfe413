import type { PickedFile } from './pickedFile'

/** Adds the file as the part "upload"; a browser can only send what has been read. */
export async function appendFile(form: FormData, { uri, name, type }: PickedFile): Promise<void> {
  const contents = await (await fetch(uri)).arrayBuffer()
  form.append('upload', new Blob([contents], { type }), name)
}
