import { useEffect, useState } from 'react'

import { StoreManager } from './StoreManager'

let hydration: Promise<void> | undefined

/** Restores the persisted stores when the app starts, and tells when that is done. */
export function useStoreHydrator(): { status: 'loading' | 'success' } {
  const [status, setStatus] = useState<'loading' | 'success'>('loading')

  useEffect(() => {
    // Once in the app's run: restoring again would bring back what has changed since.
    hydration ??= StoreManager.hydratePersistedStores()
    void hydration.then(() => setStatus('success'))
  }, [])

  return { status }
}
