import type { EnumValue } from '@quillon/schema/defineEnum'

/** The kinds of platform that feature code branches on. */
export const OsType = { Android: 'android', iOS: 'ios', Web: 'web' } as const
export type OsType = EnumValue<typeof OsType>
