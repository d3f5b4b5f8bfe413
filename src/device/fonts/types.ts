/** One file that draws a font family, or some of its letters. */
export type FontFile = {
  family: string
  /** What `require` gives for the file. */
  file: number
  /** Browsers only: the letters that the file holds, when the family is split over several files. */
  letters?: string
  /** Browsers only: the weight to draw, when the file holds several. */
  weight?: string
  /** Browsers only: fetched when first drawn, and not waited for. */
  isRare?: boolean
}

/** Makes families known under their names; settles when they can be drawn. */
export type LoadFonts = (files: readonly FontFile[]) => Promise<void>
