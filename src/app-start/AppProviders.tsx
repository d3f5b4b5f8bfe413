import { QueryClientProvider } from '@tanstack/react-query'

import { useStoreHydrator } from '@/app-core/persistence/useStoreHydrator'
import { queryClient } from '@/app-core/queries/queryClient'
import { FavoritesProvider } from '@/app-screens/favorites/queries/FavoritesProvider'
import { ScreenReaderStateProvider } from '@/design-system/accessibility/ScreenReaderStateProvider'
import { SheetHost } from '@/design-system/sheets/SheetHost'

import { InitState } from './InitState'
import { NoConnectionScreen } from './NoConnectionScreen'
import { RootNavigator } from './RootNavigator'
import { StartingPage } from './StartingPage'
import { useInitHook } from './useInitHook'

/**
 * Lets nothing of the app stand before the stores are restored and the session is up to date. The
 * navigator then mounts once: later sign-ins and sign-outs move between its screens.
 */
export function AppProviders() {
  const { status } = useStoreHydrator()
  const { initState, retry, isLoading } = useInitHook(status === 'success')

  if (initState === InitState.NoConnection) {
    return <NoConnectionScreen onRetryPress={retry} isLoading={isLoading} />
  }
  if (isLoading) return <StartingPage />
  return (
    <QueryClientProvider client={queryClient}>
      <FavoritesProvider>
        <ScreenReaderStateProvider>
          <SheetHost>
            <RootNavigator isUserInitiallyAuthenticated={initState === InitState.LoggedIn} />
          </SheetHost>
        </ScreenReaderStateProvider>
      </FavoritesProvider>
    </QueryClientProvider>
  )
}
