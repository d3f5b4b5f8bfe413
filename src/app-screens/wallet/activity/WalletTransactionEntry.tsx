import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

import type { WalletTransaction } from '@quillon/api-client/records/wallet'
import type { WalletTransactionType } from '@quillon/api-client/vocabulary/wallet'
import { Currency } from '@quillon/currency/Currency'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import { moment } from '@quillon/time/moment'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { getDayPattern, withWeekday } from '@/app-core/time/dayPattern'
import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { GlyphIconWrapper, type GlyphName } from '@/design-system/icons/GlyphIconWrapper'
import {
  AnimatedRow,
  ListItemEnteringAnimation,
  ListItemExitingAnimation,
} from '@/design-system/motion/listAnimations'
import { ListItem } from '@/design-system/rows/ListItem'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

const texts = st.screens.viewWallet

const looks: Record<WalletTransactionType, { title: () => string; icon: GlyphName }> = {
  spend: { title: texts.transactionTitleSpend, icon: 'bus' },
  topUp: { title: texts.transactionTitleTopUp, icon: 'plus' },
  refund: { title: texts.transactionTitleRefund, icon: 'plus' },
  autoTopUp: { title: texts.transactionTitleAutoLoad, icon: 'plus' },
}

/** One movement of the wallet's balance. */
export const WalletTransactionEntry = observer(function WalletTransactionEntry({
  transaction,
}: {
  transaction: WalletTransaction
}) {
  const { type, amountChanged } = transaction
  // The platform may know more kinds by now.
  const look = Object.hasOwn(looks, type) ? looks[type] : undefined
  const currency = AuthenticatorHelper.organization?.currency ?? Currency.CAD
  const amount = CurrencyHelper.format(amountChanged, currency)
  return (
    <AnimatedRow
      entering={ListItemEnteringAnimation}
      exiting={ListItemExitingAnimation}
      style={styles.row}
    >
      <ListItem
        title={look?.title() ?? ''}
        subtitle={formatDate(transaction)}
        leftSlot={look && <GlyphIconWrapper icon={look.icon} size={20} />}
        rightSlot={
          <Text
            variant="bodyMedium"
            color={amountChanged > 0 ? 'accentGreenHighContrast' : undefined}
          >
            {amountChanged > 0 ? `+${amount}` : amount}
          </Text>
        }
      />
    </AnimatedRow>
  )
})

/** A fare belongs to the trip's day, everything else to the day on which it was booked. */
function formatDate({ type, amountChanged, createdAt, tripRequestedPickupTs }: WalletTransaction) {
  const value = (type === 'spend' && amountChanged <= 0 && tripRequestedPickupTs) || createdAt
  const isThisYear = moment.unix(value).year() === moment().year()
  return formatTimeAccordingToOrg({
    value,
    showDate: true,
    dateFormat: withWeekday(isThisYear ? getDayPattern() : 'll', ''),
  })
}

const styles = StyleSheet.create({
  row: {
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.borderPrimary,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
})
