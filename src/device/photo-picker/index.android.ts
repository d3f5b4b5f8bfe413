import { File } from 'expo-file-system'

import { openPicker, requestPermission } from './systemPicker'
import type { PhotoPicker } from './types'

export const photoPicker: PhotoPicker = {
  requestPermission,

  /**
   * Into the file the system copies all that the camera has noted, the place as well, which is often
   * the rider's home. The content that it gives as text is the bare picture, so this replaces the file's.
   */
  async pick(source) {
    const photo = await openPicker(source, { base64: true })
    if (!photo) return null
    if (!photo.base64) throw new Error('The picture came without its content')
    new File(photo.uri).write(photo.base64, { encoding: 'base64' })
    return { uri: photo.uri }
  },
}
