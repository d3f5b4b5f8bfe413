import { useNavigation } from 'expo-router'
import { useEffect } from 'react'

import { findRouteArea } from '@/app-core/routing/routeAreas'

const isOfSignIn = ({ name }: { name: string }) =>
  ['signIn', 'developer'].includes(findRouteArea(name) ?? '')

/** Takes the sign-in from under the caller's screen: the way back from home must not lead into it. */
export function useForgottenSignIn() {
  const navigation = useNavigation()
  useEffect(() => {
    const state = navigation.getState()
    if (!state) return
    const focusedKey = state.routes[state.index]?.key
    const routes = state.routes.filter((route) => !isOfSignIn(route))
    if (routes.length === state.routes.length) return
    const index = routes.findIndex(({ key }) => key === focusedKey)
    if (index >= 0) navigation.dispatch({ type: 'RESET', payload: { ...state, routes, index } })
  }, [navigation])
}
