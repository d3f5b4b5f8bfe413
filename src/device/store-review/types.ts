export type StoreReview = {
  /** Whether the platform has a dialog for it; the platform decides whether it then shows. */
  isAvailable: () => Promise<boolean>
  request: () => Promise<void>
}
