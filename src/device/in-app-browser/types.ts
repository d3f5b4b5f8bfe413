/** Shows an outside page without the rider losing the app; settles when it has been shown. */
export type OpenInAppBrowser = (address: string) => Promise<void>
