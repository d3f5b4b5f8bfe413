import type { WalletClientSafe } from '@quillon/api-client/vocabulary/paymentProvider'

import { useTypeSettings } from '@/app-screens/payments'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { TopUpForm } from './TopUpForm'
import { getWalletSettings } from '../rules/getWalletSettings'

/** Pays money into the wallet. */
export const WalletAddBalanceScreen = ({ paymentMethodId }: { paymentMethodId?: string }) => (
  <LargeTitleScrollView title={st.screens.addBalance.title()} isDismissible>
    <LoadedContent query={useTypeSettings<WalletClientSafe>(getWalletSettings)}>
      {(settings) => <TopUpForm settings={settings} paymentMethodId={paymentMethodId} />}
    </LoadedContent>
  </LargeTitleScrollView>
)
