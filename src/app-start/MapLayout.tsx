import { Redirect, Slot, useIsFocused } from 'expo-router'
import { observer } from 'mobx-react-lite'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { InFrontContext } from '@/design-system/accessibility/InFrontContext'
import { MapLayoutProvider, MapPinProvider } from '@/map'

import { SignedInOnly } from './SignedInOnly'
import { useForgottenSignIn } from './useForgottenSignIn'

/** Stands around all screens of the map, which share it. Only signed-in riders get there. */
export const MapLayout = observer(function MapLayout() {
  useForgottenSignIn()
  const isInFront = useIsFocused()
  if (!AuthenticatorHelper.rider) return <Redirect href="/select-organization" />
  return (
    <SignedInOnly>
      {/* What the screens send into the shared map and sheet stands outside of them. */}
      <InFrontContext.Provider value={isInFront}>
        <MapPinProvider>
          <MapLayoutProvider>
            <Slot />
          </MapLayoutProvider>
        </MapPinProvider>
      </InFrontContext.Provider>
    </SignedInOnly>
  )
})
