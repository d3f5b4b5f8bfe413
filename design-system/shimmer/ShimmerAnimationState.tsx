/*
 * Settles which clock and timing a shimmer follows. The provider makes one clock and hands it down
 * with its direction and duration, and `useShimmerState` reads them for the placeholders below.
 */
import { createContext, useContext, useMemo, type ReactNode } from 'react'

import { defaultSweep, type ShimmerClock, type Sweep } from './shimmer.types'
import { useShimmerClock } from './shimmerBand'

type ShimmerAnimationState = Partial<Sweep> & { animationValue?: ShimmerClock }

export const ShimmerAnimationStateContext = createContext<ShimmerAnimationState>({})

/** Lets all placeholders of a screen shimmer in step. */
export function ShimmerAnimationStateProvider({
  children,
  direction = defaultSweep.direction,
  duration = defaultSweep.duration,
}: Partial<Sweep> & { children?: ReactNode }) {
  const animationValue = useShimmerClock({ direction, duration })
  const state = useMemo(
    () => ({ animationValue, direction, duration }),
    [animationValue, direction, duration],
  )
  return (
    <ShimmerAnimationStateContext.Provider value={state}>
      {children}
    </ShimmerAnimationStateContext.Provider>
  )
}

/** The clock to follow: the given one, else the one around, else an own one. */
export function useShimmerState({
  animationValue,
  direction = defaultSweep.direction,
  duration = defaultSweep.duration,
}: ShimmerAnimationState): Sweep & { clock: ShimmerClock } {
  const around = useContext(ShimmerAnimationStateContext)
  // The provider's timing wins over the placeholder's: below one of 1500 ms, a `duration` of 800
  // is ignored, since a shared clock runs at one pace.
  const sweep = {
    direction: around.direction ?? direction,
    duration: around.duration ?? duration,
  }
  const given = animationValue ?? around.animationValue
  // Hooks can't be called conditionally, so this one runs even when another clock is followed;
  // `isNeeded` then tells it not to animate.
  const own = useShimmerClock({ ...sweep, isNeeded: !given })
  return { ...sweep, clock: given ?? own }
}
