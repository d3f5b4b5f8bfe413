import { disableAutoTopUp, enableAutoTopUp } from '@/app-screens/payments/stores/walletChanges'
import { st } from '@/locales'

import { useWalletChange } from '../useWalletChange'

const failure = 'Error while changing automatic top-ups'

/**
 * Switches automatic top-ups on and off. It belongs to the screen: what the screen shows changes as soon as
 * the wallet does, which is before the action has ended.
 */
export function useAutoLoad() {
  const texts = st.screens.setupAutoLoad
  const enabling = useWalletChange('enable automatic top-ups', {
    act: enableAutoTopUp,
    confirmation: texts.autoLoadEnabled(),
    failure,
  })
  const disabling = useWalletChange('disable automatic top-ups', {
    act: disableAutoTopUp,
    confirmation: texts.autoLoadDisabled(),
    failure,
  })
  return {
    isBusy: enabling.isBusy || disabling.isBusy,
    enable: enabling.run,
    disable: disabling.run,
  }
}
