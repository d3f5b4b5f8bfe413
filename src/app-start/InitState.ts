import type { EnumValue } from '@quillon/schema/defineEnum'

/** How the start of the app ended. */
export const InitState = { Loading: 0, NotLoggedIn: 1, LoggedIn: 2, NoConnection: 3 } as const
export type InitState = EnumValue<typeof InitState>
