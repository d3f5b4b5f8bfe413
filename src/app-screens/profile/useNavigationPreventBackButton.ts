import { useNavigation, usePathname } from 'expo-router'
import { useEffect } from 'react'

import { historyButtons } from '@/device/history-buttons'

/** Keeps the rider on the screen when they go back; other ways of leaving it stay open. */
export function useNavigationPreventBackButton(prevent: boolean) {
  const navigation = useNavigation()
  useEffect(() => {
    if (!prevent) return
    return navigation.addListener('beforeRemove', (event) => {
      if (event.data.action.type === 'GO_BACK') event.preventDefault()
    })
  }, [navigation, prevent])

  const pathname = usePathname()
  useEffect(() => {
    // A screen that has opened above this one can be left.
    if (prevent && navigation.isFocused()) return historyButtons.hold(pathname)
  }, [navigation, pathname, prevent])
}
