import type { ShareFile } from './types'

/** Browsers have files only in memory, under an address of their own; saving one is their way to share it. */
export const shareFile: ShareFile = async ({ uri, dialogTitle }) => {
  const link = document.createElement('a')
  link.href = uri
  link.download = dialogTitle
  link.click()
}
