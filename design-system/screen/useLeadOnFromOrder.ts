import { useRoute } from 'expo-router'
import { useCallback, useContext, useEffect } from 'react'

import { openScreen } from '@/app-core/routing/openScreen'

import { InFrontContext } from '../accessibility/InFrontContext'

/** What leads on from the orders that are done, by the key of their screens. */
const leads = new Map<string, () => void>()

/**
 * `useLeadOn` for a screen whose address holds a whole order. A browser's buttons can return to it at any time,
 * and it would take the same order again. Who wants that opens a new screen, with a key of its own.
 */
export function useLeadOnFromOrder() {
  const isInFront = useContext(InFrontContext)
  const { key } = useRoute()
  useEffect(() => {
    if (isInFront) leads.get(key)?.()
  }, [isInFront, key])
  return useCallback(
    (lead: () => void) => {
      leads.set(key, lead)
      if (openScreen.getKey() === key) lead()
    },
    [key],
  )
}
