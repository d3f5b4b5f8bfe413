import { Redirect, Slot } from 'expo-router'
import { observer } from 'mobx-react-lite'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/** Stands around all screens of the map, which share it. Only signed-in riders get there. */
export const MapLayout = observer(function MapLayout() {
  return AuthenticatorHelper.rider ? <Slot /> : <Redirect href="/select-organization" />
})
