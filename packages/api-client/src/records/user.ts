/** A rider or driver, as other records embed them. */
export type UserStub = {
  id: string
  firstName: string | null
  lastName: string | null
  photoUrl: string | null
  phoneNumber: string | null
  /** From 0 to 1. */
  rating: number
  numRatings: number
  email: string | null
  lastSeenTs?: number | null
  externalNumericId?: number | null
}

/** A rider, as purchases embed them. */
export type RiderExportStub = {
  id: string
  firstName: string | null
  middleName: string | null
  lastName: string | null
  email: string | null
  phoneNumber: string | null
  externalNumericId: number | null
}
