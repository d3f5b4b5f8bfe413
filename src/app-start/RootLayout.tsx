import { WebAlert } from '@/design-system/alert/WebAlert'

import { RootStack } from './RootStack'

/** Stands around every screen for the whole run of the app. */
export function RootLayout() {
  return (
    <>
      <RootStack />
      <WebAlert />
    </>
  )
}
