import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'

import type { FleetStub } from '@quillon/api-client/records/fleet'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { routeDismiss } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import { FleetIcon } from '@/app-screens/fleet-agreements'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { Button } from '@/design-system/buttons/Button'
import { Page } from '@/design-system/layout/Page'
import { Heading } from '@/design-system/text/Heading'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { useFleetAgreementMutation } from '../queries/useFleetAgreementMutation'
import { PlanTripStore } from '../stores/PlanTripStore'

const texts = st.screens.fleetAgreementModal
/** In a lower window the answers scroll, too, so that what is agreed to can be read. */
const leastHeight = 400

/** Asks about the outside fleets that could carry the rider, one after the other. */
export const PlanTripFleetAgreementScreen = observer(function PlanTripFleetAgreementScreen() {
  const fleets = PlanTripStore.fleetAgreementData?.fleets
  useFocusCallback(() => {
    if (!fleets) routeDismiss()
  }, [fleets])
  return fleets && <Questions key={[...fleets.keys()].join()} fleets={[...fleets.values()]} />
})

function Questions({ fleets }: { fleets: readonly FleetStub[] }) {
  const [index, setIndex] = useState(0)
  const { mutateAsync } = useFleetAgreementMutation()
  const { isBusy, run } = useSingleRun()
  const fleet = fleets[index]
  if (!fleet) return null

  async function answer(agreed: boolean, { id: fleetId }: FleetStub) {
    const { rider, userOrgToken } = AuthenticatorHelper
    if (rider && userOrgToken) {
      const { Rider: createdInterface } = CreatedInterface
      // Without an answer that arrives, the rider is asked again in the next planning.
      await mutateAsync({ createdInterface, agreed, fleetId, userId: rider.id }).catch(() => {})
    }
    if (index + 1 < fleets.length) setIndex(index + 1)
    else PlanTripStore.clearFleetAgreementData()
  }
  return (
    <Question
      key={fleet.id}
      fleet={fleet}
      isBusy={isBusy}
      onAnswer={(agreed) => void run(() => answer(agreed, fleet))}
    />
  )
}

type QuestionProps = { fleet: FleetStub; isBusy: boolean; onAnswer: (agreed: boolean) => void }

function Question({ fleet, isBusy, onAnswer }: QuestionProps) {
  const { name: fleetName, termsUrl } = fleet
  const isTight = useWindowDimensions().height < leastHeight
  const answers = (
    <View style={styles.answers}>
      <Button text={texts.agree()} isLoading={isBusy} onPress={() => onAnswer(true)} />
      <Button
        variant="secondary"
        text={texts.maybeLater()}
        isDisabled={isBusy}
        onPress={() => onAnswer(false)}
      />
    </View>
  )
  return (
    <Page style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <FleetIcon fleet={fleet} size={96} />
        <Heading variant="headingSmall" style={styles.title}>
          {texts.descriptionTitle({ fleetName })}
        </Heading>
        <Text variant="bodyMedium" textCenter>
          {`${texts.descriptionText({ fleetName })} `}
          {termsUrl ? (
            <Text
              variant="bodyMedium"
              accessibilityRole="link"
              onPress={() => void WebViewHelper.handleLink({ uri: termsUrl })}
              style={styles.link}
            >
              {texts.termsAndConditions({ fleetName }).trim()}
            </Text>
          ) : null}
        </Text>
        {isTight && answers}
      </ScrollView>
      {!isTight && answers}
    </Page>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: ThemeColors.backgroundSecondary,
  },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  answers: { alignSelf: 'stretch', gap: 12 },
  title: { textAlign: 'center' },
  link: { color: ThemeColors.interactivePrimary, textDecorationLine: 'underline' },
})
