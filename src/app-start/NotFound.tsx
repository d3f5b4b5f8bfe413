import { usePathname } from 'expo-router'
import { useEffect } from 'react'

import { Logger } from '@/app-core/logging/Logger'
import { AccessibleScreen } from '@/design-system/accessibility/AccessibleScreen'

import { NotFoundScreen } from './NotFoundScreen'

/** Answers every address that no other route does. */
export function NotFound() {
  const pathname = usePathname()
  useEffect(() => {
    Logger.warn('Page not found', { extra: { pathname } })
  }, [pathname])

  return (
    <AccessibleScreen>
      <NotFoundScreen />
    </AccessibleScreen>
  )
}
