import { useState } from 'react'

import { showActionSheet } from '@/device/action-sheet'
import { st } from '@/locales'

import { ImagePickerHelper } from './ImagePickerHelper'

const Choice = { Cancel: 0, Camera: 1, Library: 2 } as const

/** The picture that the rider has chosen on this visit, which nobody else has seen yet. */
export function usePhotoChoice() {
  const [image, setImage] = useState<string | null>(null)

  async function choose() {
    const { actionSheetTitle, actionCancel, actionPhoto, actionLibrary } = st.screens.setProfile
    const choice = await showActionSheet({
      title: actionSheetTitle(),
      options: [actionCancel(), actionPhoto(), actionLibrary()],
      cancelIndex: Choice.Cancel,
    })
    if (choice === Choice.Cancel) return
    const { pickCamera, pickMediaLibrary } = ImagePickerHelper
    const picked = await (choice === Choice.Camera ? pickCamera() : pickMediaLibrary())
    setImage(picked?.uri ?? null)
  }

  return { image, choose }
}
