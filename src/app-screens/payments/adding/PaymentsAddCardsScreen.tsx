import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import type { PaymentProvider } from '@quillon/api-client/records/paymentMethodType'
import { StripePaymentMethodType } from '@quillon/api-client/vocabulary/paymentProvider'

import { routeTo } from '@/app-core/routing/navigation'
import { SvgIcon } from '@/design-system/icons/SvgIcon'
import { SvgIconWrapper } from '@/design-system/icons/SvgIconWrapper'
import { Images } from '@/design-system/images/Images'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { SettingsListItem } from '@/design-system/settings-list/SettingsListItem'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { useReturnWithPaymentMethod } from './useReturnWithPaymentMethod'
import { useMobileStripePayment } from '../card-processor/useMobileStripePayment'
import { PaymentMethodTypeStore } from '../stores/PaymentMethodTypeStore'
import { usePaymentData } from '../usePaymentData'

const texts = st.screens.addPaymentMethod

type Row = Pick<
  ComponentProps<typeof SettingsListItem>,
  'image' | 'imageStyle' | 'iconComponent'
> & {
  id: 'StripeCreditCard' | 'Nimoca'
  title: string
}

/** The kinds of payment method that the organisation lets riders add. */
export const PaymentsAddCardsScreen = observer(function PaymentsAddCardsScreen({
  returnTo,
}: {
  returnTo?: string
}) {
  const { query } = usePaymentData()
  const { loading, openPaymentSheet } = useMobileStripePayment({
    onSuccess: useReturnWithPaymentMethod(returnTo),
  })
  const rows = PaymentMethodTypeStore.getAllPaymentProvidersByType().flatMap(buildRows)

  const press = ({ id }: Row) => {
    if (id === 'Nimoca') routeTo('PaymentsAddNimoca', { params: { returnTo } })
    else void openPaymentSheet()
  }
  return (
    <LargeTitleScrollView title={texts.title()} isDismissible>
      <LoadedContent
        query={{ ...query, data: query.data && rows }}
        empty={{ icon: 'credit-card', title: st.screens.selectPaymentMethod.noPaymentMethod() }}
      >
        {(offered) =>
          offered.map((row, index) => (
            <SettingsListItem
              key={index}
              {...row}
              loading={loading}
              selected={row.id === 'StripeCreditCard'}
              onPressItem={() => press(row)}
            />
          ))
        }
      </LoadedContent>
    </LargeTitleScrollView>
  )
})

/** What riders can add of a provider. */
function buildRows(provider: PaymentProvider): Row[] {
  switch (provider.type) {
    // A direct debit is offered by the card processor's sheet itself, beside the cards.
    case 'stripe':
      return (provider.config?.clientSafe?.enabledMethods ?? [StripePaymentMethodType.Card])
        .filter((kind) => kind === StripePaymentMethodType.Card)
        .map(() => ({
          id: 'StripeCreditCard',
          title: texts.card(),
          image: Images.creditCard,
          imageStyle: styles.picture,
        }))
    case 'nimoca': {
      const picture = <SvgIconWrapper icon={SvgIcon.NimocaIcon} widthFixed={50} heightFixed={20} />
      return [{ id: 'Nimoca', title: texts.nimoca(), iconComponent: picture }]
    }
    case 'gopass':
    case 'wallet':
    case undefined:
      return []
    default:
      return ignore(provider)
  }
}

/** The platform may know more providers than this app; the compiler asks for those that it knows. */
const ignore = (_provider: never) => []

const styles = StyleSheet.create({
  picture: { width: 50, height: 20, tintColor: ThemeColors.contentPrimary },
})
