/** The route that opens for an address which the phone hands to the app. */
export const redirectSystemPath = ({ path }: { path: string; initial: boolean }): string => path
