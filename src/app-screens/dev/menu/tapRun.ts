export type TapRun = {
  /** Taps of the run, less one. */
  count: number
  lastTapMs: number
}

export const noTaps: TapRun = { count: 0, lastTapMs: 0 }

const longestPauseMs = 300
/** High enough that riders don't open the menu by accident. */
const countThatOpens = 10

/** Whether a tap opens the developer menu: the twelfth of a quick run does. */
export const opensMenu = ({ count }: TapRun) => count >= countThatOpens

export const addTap = ({ count, lastTapMs }: TapRun, nowMs: number): TapRun => ({
  count: nowMs - lastTapMs <= longestPauseMs ? count + 1 : 0,
  lastTapMs: nowMs,
})
