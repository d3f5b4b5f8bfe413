import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
  type ImagePickerOptions,
} from 'expo-image-picker'

import { PhotoSource, type PhotoPicker } from './types'

const options: ImagePickerOptions = {
  mediaTypes: ['images'],
  allowsEditing: true,
  aspect: [1, 1],
  quality: 0.5,
  allowsMultipleSelection: false,
}

export const photoPicker: PhotoPicker = {
  async requestPermission(source) {
    const request =
      source === PhotoSource.Camera
        ? requestCameraPermissionsAsync
        : requestMediaLibraryPermissionsAsync
    return (await request()).granted
  },

  async pick(source) {
    const launch = source === PhotoSource.Camera ? launchCameraAsync : launchImageLibraryAsync
    const [photo] = (await launch(options)).assets ?? []
    return photo ? { uri: photo.uri } : null
  },
}
