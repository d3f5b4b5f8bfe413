import { Redirect, Slot } from 'expo-router'
import { observer } from 'mobx-react-lite'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { MapLayoutProvider, MapPinProvider } from '@/map'

import { SignedInOnly } from './SignedInOnly'
import { useForgottenSignIn } from './useForgottenSignIn'

/** Stands around all screens of the map, which share it. Only signed-in riders get there. */
export const MapLayout = observer(function MapLayout() {
  useForgottenSignIn()
  if (!AuthenticatorHelper.rider) return <Redirect href="/select-organization" />
  return (
    <SignedInOnly>
      <MapPinProvider>
        <MapLayoutProvider>
          <Slot />
        </MapLayoutProvider>
      </MapPinProvider>
    </SignedInOnly>
  )
})
