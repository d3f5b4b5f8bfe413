import { openPicker, requestPermission } from './systemPicker'
import type { PhotoPicker } from './types'

export const photoPicker: PhotoPicker = {
  requestPermission,
  async pick(source) {
    const photo = await openPicker(source)
    return photo && { uri: photo.uri }
  },
}
