import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Button } from '@/design-system/buttons/Button'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { TextField } from '@/design-system/fields/TextField'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { st } from '@/locales'

import { useRedeemPromoMutation } from '../queries/promos'

const label = () => st.screens.listPromoScreen.addPromoCode()

export function PromoCodeForm() {
  const [code, setCode] = useState('')
  const [isInUse, setInUse] = useState(false)
  const { mutateAsync, error } = useRedeemPromoMutation()
  const { isBusy, run } = useSingleRun()

  async function redeem() {
    try {
      await mutateAsync(code)
    } catch {
      // It stands under the field.
      return
    }
    await showConfirmation({ text: st.screens.addPromo.confirmation() })
    setCode('')
  }
  const press = () => void run(redeem)

  return (
    <View style={styles.form}>
      <TextField
        label={label()}
        hideLabel
        placeholder={label()}
        forcedValue={code}
        onChange={setCode}
        // For good: a press on the button takes the focus away from the field.
        onFocus={() => setInUse(true)}
        error={error ? ErrorHelper.getMessage(error) : undefined}
        leftSlot={<GlyphIconWrapper icon="badge-percent" size={16} pointerEvents="none" />}
        autoCapitalize="none"
        autoCorrect={false}
        onSubmitEditing={press}
      />
      {isInUse && <Button text="Apply" isLoading={isBusy} onPress={press} />}
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: 16 } })
