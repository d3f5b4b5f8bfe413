import { screenReader } from '@/device/screen-reader'

import { ConfirmationModalStore, type IConfirmationModelParams } from './ConfirmationModalStore'

const readingTime = 1500
const listeningTime = 4000

/** Covers the screen with a check mark and a text; settles when the rider has had time to read it. */
export async function showConfirmation(params?: IConfirmationModelParams) {
  ConfirmationModalStore.setOpen(params)
  const isListening = await screenReader.isEnabled()
  await new Promise((resolve) => setTimeout(resolve, isListening ? listeningTime : readingTime))
  ConfirmationModalStore.setClose()
}
