import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'

import { SvgIcon } from '@/design-system/icons/SvgIcon'
import { SvgIconWrapper } from '@/design-system/icons/SvgIconWrapper'
import { GradientView } from '@/design-system/layout/GradientView'
import { Text } from '@/design-system/text/Text'
import { CustomGradients, Shadows } from '@/design-system/theme/fixedStyles'
import { st } from '@/locales'

import type { CardIcon } from '../rules/brands'
import { RiderPaymentMethodHelper } from '../rules/RiderPaymentMethodHelper'

const logos: Partial<Record<CardIcon, [icon: SvgIcon, width: number, height: number]>> = {
  visa: [SvgIcon.VisaLogo, 64, 20],
  'master-card': [SvgIcon.MasterCardLogo, 64, 40],
  'american-express': [SvgIcon.AmexLogo, 64, 64],
  discover: [SvgIcon.DiscoverLogo, 128, 21],
}

type Props = {
  lastFourCardDigits: string
  paymentMethod: Pick<PaymentMethod, 'brand'>
  customStyle?: StyleProp<ViewStyle>
}

/** A card as it looks in the hand. */
export function CreditCard({ lastFourCardDigits, paymentMethod, customStyle }: Props) {
  const icon = RiderPaymentMethodHelper.getCardViewIconKey(paymentMethod)
  const logo = icon && logos[icon]
  return (
    <GradientView colors={CustomGradients.creditCard} style={[styles.card, customStyle]}>
      <Text
        variant="bodyLarge"
        color="contentInvertedPrimary"
        aria-label={st.screens.viewCreditCard.lastFourDigitsLabel({
          lastFourDigits: lastFourCardDigits,
        })}
      >
        {`· · · · ${lastFourCardDigits}`}
      </Text>
      {logo && <SvgIconWrapper icon={logo[0]} widthFixed={logo[1]} heightFixed={logo[2]} />}
    </GradientView>
  )
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    aspectRatio: 295 / 174,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    alignItems: 'flex-end',
    alignContent: 'flex-end',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 16,
    ...Shadows.default,
  },
})
