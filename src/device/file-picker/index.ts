import { getDocumentAsync } from 'expo-document-picker'

import type { PickFile } from './types'

export const pickFile: PickFile = async (types) => {
  const { assets } = await getDocumentAsync({ type: [...types], copyToCacheDirectory: true })
  const file = assets?.[0]
  return file && { name: file.name, uri: file.uri, type: file.mimeType ?? '' }
}
