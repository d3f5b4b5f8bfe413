import { useEffect, useRef } from 'react'

import { TimeUnits, toMilliseconds } from '@quillon/time/units'

import type { OnDemandLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { screenReader } from '@/device/screen-reader'

import { getRideNews } from '../rules/getRideNews'

const second = toMilliseconds(1, TimeUnits.Seconds)

/** Tells screen readers what becomes of a ride, whichever page is open. How it stands at first they read. */
export function RideNews({ leg }: { leg: OnDemandLeg }) {
  const toldState = useRef<string>(undefined)
  useEffect(() => {
    const look = () => {
      const { state, text } = getRideNews(leg)
      if (toldState.current !== undefined && toldState.current !== state) {
        screenReader.announce(text)
      }
      toldState.current = state
    }
    look()
    const timer = setInterval(look, second)
    return () => clearInterval(timer)
  }, [leg])
  return null
}
