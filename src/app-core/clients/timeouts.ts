/**
 * How long a call may take that only reads what a rider waits for, unless it says otherwise. A dead
 * connection gives no sign, so it must end before the rider gives up.
 */
export const readSeconds = 15

/** How long a call may take that a rider waits for at a busy button, as each that changes something. */
export const busySeconds = 30

/** How long a rider may wait at a busy button in all, however many calls its press needs. */
export const pressSeconds = 2 * busySeconds

/** How long a file may take on its way: its size and the line decide. */
export const uploadSeconds = 300
