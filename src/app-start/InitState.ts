/** How the start of the app ended. */
export const InitState = { Loading: 0, NotLoggedIn: 1, LoggedIn: 2, NoConnection: 3 } as const
export type InitState = (typeof InitState)[keyof typeof InitState]
