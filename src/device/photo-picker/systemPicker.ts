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

export const requestPermission: PhotoPicker['requestPermission'] = async (source) => {
  const request =
    source === PhotoSource.Camera
      ? requestCameraPermissionsAsync
      : requestMediaLibraryPermissionsAsync
  return (await request()).granted
}

/** The picture's file; with `base64` its content as text as well. */
export async function openPicker(source: PhotoSource, { base64 = false } = {}) {
  const launch = source === PhotoSource.Camera ? launchCameraAsync : launchImageLibraryAsync
  const [photo] = (await launch({ ...options, base64 })).assets ?? []
  return photo ?? null
}
