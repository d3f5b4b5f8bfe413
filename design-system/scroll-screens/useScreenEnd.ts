import type { ReactNode } from 'react'

import { useSafeAreaInsetsWithDefault } from '../layout/useSafeAreaInsetsWithDefault'

/** The space that keeps a body's end clear of the phone's own bar, unless a footer does. */
export function useScreenEnd(footer: ReactNode) {
  const { bottom } = useSafeAreaInsetsWithDefault()
  return { paddingBottom: footer ? 0 : bottom }
}
