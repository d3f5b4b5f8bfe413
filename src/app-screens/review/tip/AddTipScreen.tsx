import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { Request } from '@quillon/api-client/records/request'
import type { TipPolicy } from '@quillon/api-client/records/tip'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { routeTo } from '@/app-core/routing/navigation'
import { useGetRequest } from '@/app-screens/booked-trips/queries/useGetRequest'
import { TextButton } from '@/design-system/buttons/TextButton'
import { st } from '@/locales'

import { ClosableContent } from './ClosableContent'
import { OptionButton } from './OptionButton'
import { TipScreen } from './TipScreen'
import { getTipAmount, getTipSuggestions, TipButtonKey } from '../rules/tipSuggestions'
import { TipPolicyStore } from '../stores/TipPolicyStore'

/** Suggests what to give the driver. */
export const AddTipScreen = ({ requestId }: { requestId: string }) => (
  <ClosableContent query={useGetRequest(requestId)}>
    {(request) => <Suggested request={request} />}
  </ClosableContent>
)

function Suggested({ request }: { request: Request }) {
  const policy = useQuery({
    queryKey: ['tipPolicy', request.id],
    async queryFn() {
      const found = await TipPolicyStore.getTipPolicyResponse(request)
      if (!found) throw new Error('The ride has no tip policy')
      return found
    },
    retry: false,
  })
  return (
    <ClosableContent query={policy}>
      {(data) => <Suggestions request={request} policy={data} />}
    </ClosableContent>
  )
}

function Suggestions({ request, policy }: { request: Request; policy: TipPolicy }) {
  const texts = st.screens.tip
  const [selected, setSelected] = useState<TipButtonKey>(TipButtonKey.SmallestSuggestion)
  const suggestions = getTipSuggestions(request.fare, policy)
  return (
    <TipScreen request={request} tipAmount={getTipAmount(selected, suggestions)}>
      <View role="radiogroup" aria-label={texts.tipAmount()} style={styles.options}>
        {suggestions.map(({ key, amount, percentage }) => (
          <OptionButton
            key={key}
            title={CurrencyHelper.format(amount, request.fare.currency)}
            subtitle={percentage ? `${percentage}%` : undefined}
            selected={key === selected}
            onPress={() => setSelected(key)}
          />
        ))}
        <OptionButton
          title={texts.noTip()}
          selected={selected === TipButtonKey.NoTip}
          onPress={() => setSelected(TipButtonKey.NoTip)}
        />
      </View>
      <TextButton
        text={texts.customAmount()}
        textVariant="interactive"
        onPress={() => routeTo('CustomTipInput', { params: { requestId: request.id } })}
      />
    </TipScreen>
  )
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, width: '100%', marginTop: 16 },
})
