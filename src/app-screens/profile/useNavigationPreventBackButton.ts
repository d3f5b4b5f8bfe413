import { useNavigation } from 'expo-router'
import { useEffect } from 'react'

/** Keeps the rider on the screen when they go back; other ways of leaving it stay open. */
export function useNavigationPreventBackButton(prevent: boolean) {
  const navigation = useNavigation()
  useEffect(() => {
    if (!prevent) return
    return navigation.addListener('beforeRemove', (event) => {
      if (event.data.action.type === 'GO_BACK') event.preventDefault()
    })
  }, [navigation, prevent])
}
