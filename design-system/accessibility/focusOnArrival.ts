import type { EffectCallback } from 'react'

/** On phones the root stack gives a screen its focus, when the screen has finished appearing. */
export const focusOnArrival: EffectCallback = () => undefined
