import type { RiderMeChange } from '@quillon/api-client/client/users'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { routeBack } from '@/app-core/routing/navigation'
import { usePatchRiderMe } from '@/app-screens/profile/queries/usePatchRiderMe'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { useIsOpen, useLeadOn } from '@/design-system/screen/useIsOpen'

/** Saves what new trips start with, confirms it and leaves the screen. */
export function usePreferenceSaver(confirmation: string) {
  const isOpen = useIsOpen()
  const leadOn = useLeadOn()
  const { isBusy, run } = useSingleRun()
  const { mutateAsync } = usePatchRiderMe({
    async onSuccess() {
      if (isOpen()) await showConfirmation({ text: confirmation })
      leadOn(routeBack)
    },
  })
  const save = async (change: RiderMeChange) => {
    try {
      await mutateAsync(change)
    } catch (error) {
      ErrorHelper.displayErrorAlert(error)
    }
  }
  return { isBusy, save: (change: RiderMeChange) => void run(() => save(change)) }
}
