import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { routeTo } from '@/app-core/routing/navigation'
import { useIsOpen } from '@/design-system/screen/useIsOpen'

import { requestCode } from './requestCode'
import { useAuthScreen, type AuthStepData } from '../AuthScreenProvider'

const logNames = { email: 'email', phoneNumber: 'phone number' }

/** Has a code sent and leads on to where it is typed, or tells why there is none. */
export function useCodeRequest() {
  const { organization, setData } = useAuthScreen()
  const isOpen = useIsOpen()

  return async (step: AuthStepData) => {
    try {
      await requestCode(organization, step)
      if (!isOpen()) return
      setData(step)
      routeTo('AuthVerify')
    } catch (error) {
      Logger.warn(`Error while attempting to start ${logNames[step.inputType]} login`, { error })
      if (isOpen()) ErrorHelper.displayErrorAlert(error)
    }
  }
}
