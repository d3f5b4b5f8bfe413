import { useEffect } from 'react'

import type { Request } from '@quillon/api-client/records/request'

import { useSingleRun } from '@/app-core/actions/useSingleRun'

import { cancelUnmatchedRide } from './cancelUnmatchedRide'

/** Gives up one ride that nobody drives. If that fails, each new reading of the ride is another try. */
export function LostRide({ ride }: { ride: Request }) {
  const { run } = useSingleRun()
  useEffect(() => void run(() => cancelUnmatchedRide(ride)), [run, ride])
  return null
}
