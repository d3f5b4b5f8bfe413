/** Browsers have it. */
export const installPositionInterface = () => undefined
