import { useEffect, useState } from 'react'

import { routeDismiss } from '@/app-core/routing/navigation'

import type { ModalCallbackRegistry } from './ModalCallbackRegistry'

/**
 * What the field that opened this screen has handed over. A screen without it, such as after a
 * restart, leaves at once; however a screen is left, nothing of it stays behind.
 */
export function useModalEntry<Entry>(registry: ModalCallbackRegistry<Entry>, id: string) {
  const [entry] = useState(() => registry.get(id))
  useEffect(() => {
    if (!entry) routeDismiss()
    return () => registry.clear(id)
  }, [entry, registry, id])
  return entry
}
