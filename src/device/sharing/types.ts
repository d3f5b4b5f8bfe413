export type SharedFile = {
  uri: string
  mimeType: string
  /** The kind of file as iPhones name it. */
  UTI: string
  /** Of the sheet, where it shows one. */
  dialogTitle: string
}

/** Opens the sheet that hands a file to another app, and settles when it is closed. */
export type ShareFile = (file: SharedFile) => Promise<void>
