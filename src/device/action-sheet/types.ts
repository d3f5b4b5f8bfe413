export type ActionSheet = {
  title: string
  options: readonly string[]
  /** The option that leaves everything as it is. */
  cancelIndex: number
  /** An option that can't be undone. */
  destructiveIndex?: number
}

/** Lets the rider choose one of a few things to do; answers with its index. */
export type ShowActionSheet = (sheet: ActionSheet) => Promise<number>
