import { showAlert } from '@/device/alert'
import { photoPicker } from '@/device/photo-picker'
import { PhotoSource } from '@/device/photo-picker/types'
import { st } from '@/locales'

/** Null when the rider takes no picture, or doesn't let the app have one. */
async function pick(source: PhotoSource): Promise<{ uri: string } | null> {
  if (await photoPicker.requestPermission(source)) return photoPicker.pick(source)
  showAlert(st.screens.permissions.cameraAndPhotoAccess(), undefined, [
    { text: st.common.alertOk() },
  ])
  return null
}

export const ImagePickerHelper = {
  pickCamera: () => pick(PhotoSource.Camera),
  pickMediaLibrary: () => pick(PhotoSource.Library),
}
