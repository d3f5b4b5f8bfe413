import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { Request } from '@quillon/api-client/records/request'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { routeTo } from '@/app-core/routing/navigation'
import { useGetRequest } from '@/app-screens/booked-trips/queries/useGetRequest'
import { Button } from '@/design-system/buttons/Button'
import { TextField } from '@/design-system/fields/TextField'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { getTipError, isTipTextTaken, readTipAmount } from '../rules/customTip'
import { TipHelper } from '../rules/TipHelper'

/** Takes any amount for the driver. */
export const CustomTipScreen = ({ requestId }: { requestId: string }) => (
  <LargeTitleScrollView title={st.screens.tip.customTipTitle()} isDismissible>
    <LoadedContent query={useGetRequest(requestId)}>
      {(request) => <CustomTipForm request={request} />}
    </LoadedContent>
  </LargeTitleScrollView>
)

function CustomTipForm({ request: { id, fare } }: { request: Request }) {
  const texts = st.screens.tip
  const [text, setText] = useState('')
  const amount = readTipAmount(text, fare.currency)
  // Nothing typed yet is no mistake.
  const error = amount ? getTipError(amount, fare.currency) : undefined
  const percentage = amount ? TipHelper.tipPercentage(fare.cost, amount) : undefined
  const canAdd = amount !== null && !getTipError(amount, fare.currency)

  return (
    <View style={styles.form}>
      <TextField
        label={texts.tipAmount()}
        leftSlot={<Text>{CurrencyHelper.getCurrencySymbol(fare.currency)}</Text>}
        forcedValue={text}
        onChange={(typed) => isTipTextTaken(typed, fare.currency) && setText(typed)}
        keyboardType="numeric"
        inputMode="decimal"
        error={error}
        testID="tip-input"
      />
      {percentage && (
        <Text color="contentSecondary">
          {texts.tipPercentage({
            tipPercentage: percentage,
            cost: CurrencyHelper.format(fare.cost, fare.currency),
          })}
        </Text>
      )}
      <Button
        text={texts.addTipButton()}
        isDisabled={!canAdd}
        onPress={() =>
          canAdd &&
          routeTo('AddCustomTip', { params: { requestId: id, tipAmount: amount }, replace: true })
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: 16, paddingHorizontal: 16 } })
