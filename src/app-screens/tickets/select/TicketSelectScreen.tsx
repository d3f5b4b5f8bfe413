import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { serializeNumberMap } from '@/app-core/routing/countMap'
import { routeTo } from '@/app-core/routing/navigation'
import { useTypeSettings } from '@/app-screens/payments'
import { ButtonWithSubtitle } from '@/design-system/buttons/ButtonWithSubtitle'
import { column } from '@/design-system/layout/column'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { SelectField } from '@/design-system/selects/SelectField'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { TicketSelectRiderInput } from './TicketSelectRiderInput'
import { getTicketConfiguration } from '../rules/getTicketConfiguration'
import { nameTickets } from '../rules/nameTickets'
import { TicketPurchaseOptionsUtils, type TicketsOnSale } from '../rules/TicketPurchaseOptionsUtils'
import { TicketSelectHelper, type TicketSelection } from '../rules/TicketSelectHelper'

/** Chooses what kind of ticket to buy, and for how many riders. */
export const TicketSelectScreen = () => (
  <LargeTitleScrollView title={st.screens.selectTickets.title()} isDismissible>
    <LoadedContent query={useTypeSettings(getTicketConfiguration)}>
      {(config) => <TicketSelectForm config={config} />}
    </LoadedContent>
  </LargeTitleScrollView>
)

const toSelectOptions = (options: TicketsOnSale['ticketOptions'] = []) =>
  options.flatMap(({ key, name, description }) =>
    key ? [{ label: name, description, value: key }] : [],
  )

const TicketSelectForm = observer(function TicketSelectForm({ config }: { config: TicketsOnSale }) {
  const texts = st.screens.selectTickets
  const [chosen, setChosen] = useState<TicketSelection>({})
  // Not every rider can have every ticket, and what is on sale may change meanwhile.
  const riders = TicketSelectHelper.cleanRiderOptions(config, chosen)
  const selection: TicketSelection = { ...chosen, riderOptionMap: riders }
  const { ticketOptionKey, expiryOptionKey } = selection
  const { count, cost } = TicketSelectHelper.getTotals(config, selection)

  const choose = (change: TicketSelection) => setChosen({ ...selection, ...change })
  function buy() {
    if (!TicketSelectHelper.isComplete(selection)) return
    routeTo('TicketPurchase', {
      params: {
        ticketOptionKey: selection.ticketOptionKey,
        expiryOptionKey: selection.expiryOptionKey,
        riderOptions: serializeNumberMap(selection.riderOptionMap),
      },
    })
  }

  return (
    <View style={styles.form}>
      <SelectField
        label={texts.ticketOptionLabel()}
        placeholder={texts.ticketOptionPlaceholder()}
        options={toSelectOptions(config.ticketOptions)}
        value={ticketOptionKey}
        onChange={(key) => choose({ ticketOptionKey: key as string | undefined })}
      />
      <SelectField
        label={texts.expiryOptionLabel()}
        placeholder={texts.expiryOptionPlaceholder()}
        options={toSelectOptions(config.expiryOptions)}
        value={expiryOptionKey}
        onChange={(key) => choose({ expiryOptionKey: key as string | undefined })}
        isDisabled={!ticketOptionKey}
      />
      <TicketSelectRiderInput
        options={TicketPurchaseOptionsUtils.getRiderOptions(config, {
          ticketOptionKey,
          expiryOptionKey,
        })}
        value={riders}
        onChange={(map) => choose({ riderOptionMap: map })}
        isDisabled={!ticketOptionKey || !expiryOptionKey}
      />
      <ButtonWithSubtitle
        title={
          count > 0
            ? texts.buyTicketsButton({ count, name: nameTickets(count) })
            : texts.buyTicketsPlaceholder()
        }
        subtitle={count > 0 ? texts.buyTicketsButtonSubLabel({ cost }) : undefined}
        isDisabled={count === 0}
        onPress={buy}
      />
    </View>
  )
})

const styles = StyleSheet.create({ form: { ...column, gap: 24, paddingTop: 8 } })
