/**
 * The language of the device's first preferred locale, without script or region: "en", "nb", "hmn".
 * It is read anew by each call, since the rider can change it while the app runs.
 */
export type GetDeviceLanguageCode = () => string | undefined
