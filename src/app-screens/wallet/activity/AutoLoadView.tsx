import { StyleSheet } from 'react-native'

import type { WalletAutoTopUp } from '@quillon/api-client/records/wallet'
import type { Currency } from '@quillon/currency/Currency'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { routeTo } from '@/app-core/routing/navigation'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

type Props = { autoTopUp?: WalletAutoTopUp | null; currency: Currency }

/** Whether the wallet is topped up by itself; leads to where that is changed. */
export const AutoLoadView = ({ autoTopUp, currency }: Props) => (
  <ListItemButton
    id="setup-auto-load"
    title={st.screens.viewWallet.setupAutoLoad()}
    subtitle={describe(autoTopUp, currency)}
    leftSlot={<GlyphIconWrapper icon="up" size={20} />}
    rightSlot={
      <GlyphIconWrapper icon="chevron-right" size={16} color={ThemeColors.contentSecondary} />
    }
    onPress={() => routeTo('WalletAutoLoad')}
    buttonStyle={styles.card}
  />
)

function describe(autoTopUp: WalletAutoTopUp | null | undefined, currency: Currency): string {
  const texts = st.screens.viewWallet
  if (!autoTopUp) return texts.disabled()
  const { triggerAmount, amount } = autoTopUp
  return [
    `${texts.autoLoadDropDescription()} ${CurrencyHelper.format(triggerAmount, currency)}`,
    `${texts.autoLoadTopUpDescription()} ${CurrencyHelper.format(amount, currency)}`,
  ].join('\n')
}

const styles = StyleSheet.create({ card: { borderRadius: 12, overflow: 'hidden' } })
