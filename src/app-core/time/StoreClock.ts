import { createAtom } from 'mobx'
import { AppState } from 'react-native'

import { Time } from '@quillon/time/Time'
import { DAY } from '@quillon/time/units'

import { clockCorrection } from './platformClock'

/**
 * The time by which a store judges. What has read it is worked out anew when the clock ticks: when it is
 * told to, when it is corrected, and whenever the rider returns to the app.
 */
export class StoreClock {
  private readonly atom = createAtom('StoreClock')
  private nextTick?: ReturnType<typeof setTimeout>

  constructor() {
    AppState.addEventListener('change', (state) => {
      if (state === 'active') this.tick()
    })
  }

  getNowTs(): number {
    this.atom.reportObserved()
    clockCorrection.reportObserved()
    return Time.getNowTs()
  }

  tick() {
    this.atom.reportChanged()
  }

  /** Ticks once at a later time, which replaces the one before; never at `Infinity`. */
  tickAt(ts: number) {
    clearTimeout(this.nextTick)
    if (ts === Infinity) return
    // No timer can wait for weeks.
    const seconds = Math.min(ts - Time.getNowTs() + 1, DAY)
    this.nextTick = setTimeout(() => this.tick(), seconds * 1000)
  }
}
