/** What lies around the browser build belongs to its page. */
export const setSystemBackground = (_color: string) => undefined
