import { AppState } from 'react-native'

import { UnreadableRecordError } from './deviceRecords'

/** All stores of a start share them: a device that stays broken holds the app up for seconds only. */
const pausesMs = [200, 500, 1000, 2000, 4000]

/**
 * Reads from the device's stores. A phone may refuse that for a while, as when it is locked or has just
 * started, and whoever was signed in must not look signed out then.
 */
export async function readPatiently<Result>(read: () => Promise<Result>): Promise<Result> {
  try {
    return await read()
  } catch (error) {
    const pauseMs = error instanceof UnreadableRecordError ? undefined : pausesMs.shift()
    if (pauseMs === undefined) throw error
    await new Promise((resolve) => setTimeout(resolve, pauseMs))
    await untilInSight()
    return readPatiently(read)
  }
}

/** The system also starts the app in the background, where nobody waits and a phone may be locked. */
const untilInSight = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') return resolve()
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return
      subscription.remove()
      resolve()
    })
  })
