/** A booking waits while trips are read: a dead connection must not hold it up for long. */
export const readSeconds = 15
