/** How the rider's device tells the time; null where it doesn't say. */
export type GetDeviceClock = () => { timeZone: string | null; uses24hourClock: boolean | null }
