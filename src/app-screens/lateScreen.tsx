import { useQuery } from '@tanstack/react-query'
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import type { z } from 'zod'

import type { RouteDefinition } from '@/app-core/routing/RouteDefinition'
import { routeScreen, type RouteScreenOptions } from '@/design-system/screen/routeScreen'
import { RetryButton } from '@/design-system/states/RetryButton'
import { Spinner } from '@/design-system/states/Spinner'

type Screens = typeof import('./screens')

/** Only screens that can take a route's parameters. */
type ScreenFor<Params> = {
  [Name in keyof Screens]: Screens[Name] extends ComponentType<Params> ? Name : never
}[keyof Screens]

let screens: Screens | undefined

/** Brings every screen but home. */
export const loadScreens = async () => (screens ??= await import('./screens'))

/** The component of a route file whose screen isn't part of the app's start. */
export function lateScreen<Params extends object>(
  route: RouteDefinition<string, z.ZodType<Params>>,
  name: ScreenFor<Params>,
  options?: RouteScreenOptions,
) {
  let Screen: ComponentType | undefined

  function LateScreen() {
    const { data, isError, isFetching, refetch } = useQuery({
      queryKey: ['screens'],
      queryFn: loadScreens,
      initialData: () => screens,
      staleTime: Infinity,
      // Phones have the script with the app, and need no connection for it.
      networkMode: 'offlineFirst',
      retry: false,
      structuralSharing: false,
    })
    if (data) {
      Screen ??= routeScreen(route, data[name] as ComponentType<Params>, options)
      return <Screen />
    }
    return (
      <View style={styles.page}>
        {isError ? (
          <RetryButton isLoading={isFetching} onRetryPress={() => void refetch()} />
        ) : (
          <Spinner size="large" />
        )}
      </View>
    )
  }
  LateScreen.displayName = route.name
  return LateScreen
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', minHeight: 200, padding: 16 },
})
