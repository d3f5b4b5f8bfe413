/*
 * Shows the details of the automatic top-up if the wallet has one, and the form to set one up if
 * not. The choice follows the store at each render, not the outcome of an action, so a change to
 * the wallet swaps the views. Both actions and their shared busy flag are held here, above the two
 * views.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'

import type { WalletClientSafe } from '@quillon/api-client/vocabulary/paymentProvider'

import { useTypeSettings } from '@/app-screens/payments'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { AutoLoadInfoView } from './AutoLoadInfoView'
import { AutoLoadSetupView } from './AutoLoadSetupView'
import { useAutoLoad } from './useAutoLoad'
import { getWalletSettings } from '../rules/getWalletSettings'

type Props = { paymentMethodId?: string }

/** Has the wallet topped up whenever its balance is low. */
export const WalletAutoLoadScreen = observer(function WalletAutoLoadScreen({
  paymentMethodId,
}: Props) {
  // The form gets a function that scrolls, not the ref itself. Before the page is mounted the call
  // does nothing.
  const page = useRef<ScrollView>(null)
  // Only the form uses the settings, but both views stand inside LoadedContent and so depend on
  // this query.
  const query = useTypeSettings<WalletClientSafe>(getWalletSettings)
  const { isBusy, enable, disable } = useAutoLoad()
  // No wallet and a wallet without a top-up come out alike: the form is shown.
  const autoTopUp = PaymentMethodStore.getWallet()?.walletAutoTopUp
  return (
    <LargeTitleScrollView ref={page} title={st.screens.setupAutoLoad.title()} isDismissible>
      <LoadedContent query={query}>
        {(settings) =>
          autoTopUp ? (
            <AutoLoadInfoView
              autoTopUp={autoTopUp}
              isDisabling={isBusy}
              onDisable={() => disable(autoTopUp.id)}
            />
          ) : (
            <AutoLoadSetupView
              settings={settings}
              paymentMethodId={paymentMethodId}
              isEnabling={isBusy}
              scrollToTop={() => page.current?.scrollTo({ y: 0, animated: true })}
              onEnable={enable}
            />
          )
        }
      </LoadedContent>
    </LargeTitleScrollView>
  )
})
