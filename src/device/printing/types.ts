export type PrintedDocument = {
  html: string
  /** Of a page, in points. */
  width: number
  height: number
}

/**
 * Makes a PDF file of a document and tells where it lies. Browsers open their print view instead,
 * which can save one, and tell nothing.
 */
export type PrintToFile = (document: PrintedDocument) => Promise<{ uri: string } | undefined>
