import '../parts/textSize'

import { Stack } from 'expo-router'

import { useRouterReadiness } from '@/app-core/routing/routerReadiness'
import { WebAlert } from '@/design-system/alert/WebAlert'
import { ConfirmationModal } from '@/design-system/confirmation/ConfirmationModal'
import { useAppFonts } from '@/design-system/fonts/useAppFonts'
import { stackOptions } from '@/design-system/screen/stackOptions'
import { WebAlertStore } from '@/device/alert/WebAlertStore'

// The start complains of missing settings, which no component needs.
WebAlertStore.clearAlert()

export default function GalleryLayout() {
  useRouterReadiness()
  const [isLoaded, error] = useAppFonts()
  if (!isLoaded && !error) return null
  return (
    <>
      <Stack screenOptions={stackOptions} />
      <ConfirmationModal />
      <WebAlert />
    </>
  )
}
