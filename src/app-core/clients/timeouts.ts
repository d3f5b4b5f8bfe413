/**
 * How long a call may take that only reads what a rider waits for. A dead connection gives no sign, so
 * it must end before the rider gives up.
 */
export const readSeconds = 15

/** How long a call may take that a rider waits for at a busy button. */
export const busySeconds = 30
