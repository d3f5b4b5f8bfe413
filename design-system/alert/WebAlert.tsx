/** Phones show their own alert dialogs; only the browser needs one drawn. */
export const WebAlert = () => null
