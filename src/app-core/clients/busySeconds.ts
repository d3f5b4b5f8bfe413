/** How long a call may take that a rider waits for at a busy button, or behind the splash screen. */
export const busySeconds = 30
