/** Only Android handles long delays badly. */
export const setupLongTimeoutWorkaround = () => undefined
