import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import type { Request } from '@quillon/api-client/records/request'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { EarlierAttemptError } from '@/app-core/errors/actionErrors'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { dismissTo } from '@/app-core/routing/navigation'
import { Button } from '@/design-system/buttons/Button'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { ProfileImage } from '@/design-system/images/ProfileImage'
import { useIsOpen, useLeadOn } from '@/design-system/screen/useIsOpen'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { Heading } from '@/design-system/text/Heading'
import { Text } from '@/design-system/text/Text'
import { UserNameFormatter } from '@/design-system/text/UserNameFormatter'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { TipProgressBar } from './TipProgressBar'
import { TipStore } from '../stores/TipStore'

type Props = {
  request: Request
  /** In minor units; null until one is chosen. */
  tipAmount: number | null
  children: ReactNode
}

/** Thanks the driver of a ride with money. What the amount comes from is the screen's own. */
export function TipScreen({ request, tipAmount, children }: Props) {
  const texts = st.screens.tip
  const isOpen = useIsOpen()
  const leadOn = useLeadOn()
  const { isBusy, run } = useSingleRun()
  const { driver } = request

  async function give(amount: number) {
    try {
      await TipStore.createTip(request.id, { amount, currency: request.fare.currency })
    } catch (error) {
      ErrorHelper.displayErrorAlert(error)
      if (!(error instanceof EarlierAttemptError)) {
        return Logger.error('Error while adding tip', { error })
      }
      // An earlier tip stands, and there is only one.
      return leadOn(() => dismissTo('Home'))
    }
    if (isOpen()) await showConfirmation({ text: texts.thankYouMessage() })
    leadOn(() => dismissTo('Home'))
  }

  return (
    <LargeTitleScrollView
      isDismissible
      showCloseButton
      style={styles.screen}
      footer={
        <ButtonWrapper>
          <TipProgressBar />
          <Button
            // With large text or in a low window the amount itself may be out of sight.
            text={[
              st.common.done(),
              tipAmount && CurrencyHelper.format(tipAmount, request.fare.currency),
            ]
              .filter(Boolean)
              .join(' • ')}
            isDisabled={tipAmount === null}
            isLoading={isBusy}
            onPress={() => tipAmount !== null && void run(() => give(tipAmount))}
          />
        </ButtonWrapper>
      }
    >
      <View style={styles.content}>
        {driver && <ProfileImage user={driver} height={160} iconSize={64} />}
        <Heading variant="headingSmall" textCenter>
          {texts.addATipForDriver({
            driver: UserNameFormatter.getUserShortName(driver ?? {}) || texts.yourDriver(),
          })}
        </Heading>
        <Text color="contentSecondary" textCenter>
          {texts.showYourAppreciation()}
        </Text>
        {children}
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: ThemeColors.backgroundPrimary },
  content: { alignItems: 'center', gap: 16, padding: 16 },
})
