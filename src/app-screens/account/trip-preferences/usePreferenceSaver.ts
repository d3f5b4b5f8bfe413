import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { routeBack } from '@/app-core/routing/navigation'
import { usePatchRiderMe } from '@/app-screens/profile/queries/usePatchRiderMe'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { useIsOpen } from '@/design-system/screen/useIsOpen'

/** Saves what new trips start with, confirms it and leaves the screen. */
export function usePreferenceSaver(confirmation: string) {
  const isOpen = useIsOpen()
  return usePatchRiderMe({
    async onSuccess() {
      if (!isOpen()) return
      await showConfirmation({ text: confirmation })
      if (isOpen()) routeBack()
    },
    onError: ErrorHelper.displayErrorAlert,
  })
}
