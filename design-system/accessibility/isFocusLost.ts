/** What had a screen reader's focus is gone, and nobody tells where it went. */
export const isFocusLost = () => true
