import { observer } from 'mobx-react-lite'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useRiderGroupIds } from '@/app-screens/group-memberships/queries/useListGroupMembershipsQuery'
import { usePatchRiderMe } from '@/app-screens/profile/queries/usePatchRiderMe'
import { st } from '@/locales'

import { PaymentMethodsView } from './PaymentMethodsView'
import type { PaymentMethodListItem, PaymentMethodType } from '../rules/buildPaymentMethodList'
import { buildDefaultPaymentMethod } from '../rules/defaultChoice'
import { PaymentMethodStore } from '../stores/PaymentMethodStore'
import { PaymentMethodTypeStore } from '../stores/PaymentMethodTypeStore'

const noGroups: string[] = []
const kinds: PaymentMethodType[] = ['card', 'cash', 'unknown', 'wallet']

/** What pays for the rider's trips unless they say otherwise. */
export const DefaultPaymentScreen = observer(function DefaultPaymentScreen() {
  const { data: riderGroupIds = noGroups } = useRiderGroupIds()
  const { mutate, isPending } = usePatchRiderMe({
    onError(error, { defaultPaymentMethodId = null }) {
      ErrorHelper.displayErrorAlert(error)
      // A later choice is on its way already.
      if (defaultPaymentMethodId !== getShownDefaultId()) return
      const { rider } = AuthenticatorHelper
      PaymentMethodStore.updateDefaultPaymentMethod(rider?.defaultPaymentMethodId ?? null)
      void PaymentMethodStore.fetchPaymentMethods()
    },
  })

  function choose({ type, paymentMethod }: PaymentMethodListItem) {
    const defaultPaymentMethodId = type === 'cash' ? null : paymentMethod.id
    mutate({ defaultPaymentMethodId })
    PaymentMethodStore.updateDefaultPaymentMethod(defaultPaymentMethodId)
  }
  return (
    <PaymentMethodsView
      title={st.screens.selectPaymentMethod.defaultPaymentMethod()}
      isDismissible
      isLoading={isPending}
      allowedPaymentMethods={kinds}
      riderGroupIds={riderGroupIds}
      selectedPaymentMethod={
        PaymentMethodStore.defaultPaymentMethod ??
        buildDefaultPaymentMethod(true, PaymentMethodTypeStore.cashPaymentMethodType)
      }
      onSelectPaymentMethod={choose}
    />
  )
})

const getShownDefaultId = () => PaymentMethodStore.defaultPaymentMethod?.id ?? null
