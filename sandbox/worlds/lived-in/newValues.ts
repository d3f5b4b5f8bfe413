/** What the platform has added to its lists since its descriptions, and this app, were written. */
export const newValues = [
  'chat',
  'eftpos',
  'ferry',
  'inReview',
  'loyalty',
  'perRide',
  'signature',
  'suspended',
  'tricycle',
] as const

/** Types know such a value as little as the app does. */
export const added = (value: (typeof newValues)[number]) => value as never
