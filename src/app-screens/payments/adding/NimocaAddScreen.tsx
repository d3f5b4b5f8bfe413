import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { Button } from '@/design-system/buttons/Button'
import { TextField } from '@/design-system/fields/TextField'
import { SvgIcon } from '@/design-system/icons/SvgIcon'
import { SvgIconWrapper } from '@/design-system/icons/SvgIconWrapper'
import { column } from '@/design-system/layout/column'
import { useIsOpen } from '@/design-system/screen/useIsOpen'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { useReturnWithPaymentMethod } from './useReturnWithPaymentMethod'
import { PaymentMethodStore } from '../stores/PaymentMethodStore'

const texts = st.screens.addNimoca

/** Every card's id begins with it; riders type the rest. */
const prefix = 'NR'
const typedLength = 15

/** Links a transit card to the account by the id that is printed on it. */
export function NimocaAddScreen({ returnTo }: { returnTo?: string }) {
  const isOpen = useIsOpen()
  const returnWith = useReturnWithPaymentMethod(returnTo)
  const { isBusy, run } = useSingleRun()
  const [typed, setTyped] = useState('')
  const [error, setError] = useState<string>()

  async function link() {
    if (typed.length !== typedLength) {
      setError(texts.lengthWarning())
      return
    }
    const id = await PaymentMethodStore.createNimoca(prefix + typed)
    if (id) await returnWith(id)
    else if (isOpen()) {
      showAlert(texts.alertTitle(), texts.alertDescription(), [{ text: st.common.alertOk() }])
    }
  }

  return (
    <LargeTitleScrollView title={texts.title()} isDismissible>
      <View style={styles.content}>
        <View style={styles.pictures}>
          <SvgIconWrapper icon={SvgIcon.NimocaCardBack} widthFixed={188} heightFixed={124} />
          <SvgIconWrapper
            icon={SvgIcon.NimocaMascot}
            widthFixed={111}
            heightFixed={167}
            style={styles.mascot}
          />
        </View>
        <Text variant="headingSmall" color="interactivePrimary">
          {texts.body()}
        </Text>
        <Text>{texts.creditRewardDescription()}</Text>
        <Text variant="bodySmall" color="contentSecondary">
          {texts.nimocaArchiveDisclaimer()}
        </Text>
        <TextField
          label={texts.placeholder()}
          leftSlot={<Text>{prefix}</Text>}
          error={error}
          onChange={(text) => {
            setTyped(text)
            setError(undefined)
          }}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
        />
        <Button text={texts.buttonTitle()} isLoading={isBusy} onPress={() => void run(link)} />
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  content: { ...column, gap: 16, paddingTop: 16 },
  pictures: {
    minHeight: 190,
    padding: 24,
    borderRadius: 16,
    backgroundColor: ThemeColors.interactiveLowContrast,
  },
  mascot: { position: 'absolute', right: 16, bottom: 0 },
})
