import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { routeDismiss } from '@/app-core/routing/navigation'
import type { PlanTripStartFlowStep } from '@/app-core/routing/planTripStartFlow'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { Button } from '@/design-system/buttons/Button'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { usePhones } from '@/design-system/phone/usePhones'
import { RadioListItem } from '@/design-system/rows/RadioListItem'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { useStoreQuery } from '@/design-system/states/useStoreQuery'
import { UserNameFormatter } from '@/design-system/text/UserNameFormatter'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { PlanTripStore } from '../stores/PlanTripStore'
import { RepresenteeStore } from '../stores/RepresenteeStore'
import { routeToNextStep } from '../stores/routeToNextStep'

/** An empty list is known, too. */
const readRepresentees = () =>
  RepresenteeStore.fetchRepresentees.isAnswered ? RepresenteeStore.representees : undefined

type Props = { flow?: PlanTripStartFlowStep[] }

/** Asks somebody who books for others whom the trip is for. */
export const PlanTripRepresenteeScreen = observer(function PlanTripRepresenteeScreen({
  flow,
}: Props) {
  const self = AuthenticatorHelper.rider
  const { representees, isUnknown, fetchRepresentees } = RepresenteeStore
  const riderId = PlanTripStore.partialParams?.riderId ?? self?.id
  const [pressed, setSelected] = useState<string>()
  // Without the list it isn't known whom the rider would choose.
  const selected = pressed ?? (isUnknown ? undefined : riderId)
  const { data: phones } = usePhones()

  const query = useStoreQuery({
    read: readRepresentees,
    load: fetchRepresentees,
    isAwaited: () => fetchRepresentees.isAwaited,
  })
  /** Whom an earlier trip names: once they turn out to be on the list, there is nothing to ask. */
  const [namedId] = useState(() =>
    riderId && !PlanTripStore.findRider(riderId) ? riderId : undefined,
  )
  const isNeedless =
    !pressed &&
    !isUnknown &&
    (namedId
      ? riderId === namedId && PlanTripStore.findRider(namedId) !== undefined
      : representees.length === 0)
  useFocusCallback(() => {
    if (isNeedless && flow) routeToNextStep('Representee', { flow, isLeftOut: true })
  }, [isNeedless])
  if (!self) return null

  const rider = selected === undefined ? undefined : PlanTripStore.findRider(selected)
  const confirm = () => {
    if (!rider) return
    PlanTripStore.updateRider(rider)
    if (flow) routeToNextStep('Representee', { flow })
    else routeDismiss()
  }
  return (
    <LargeTitleScrollView
      title={st.screens.representeeSelect.title()}
      isDismissible
      style={styles.screen}
      footer={
        <ButtonWrapper>
          <Button text={st.common.done()} isDisabled={!rider} onPress={confirm} />
        </ButtonWrapper>
      }
    >
      {!fetchRepresentees.isAwaited && (
        <View role="radiogroup" aria-label={st.screens.representeeSelect.title()}>
          <RadioListItem
            title={st.common.me()}
            isSelected={self.id === selected}
            onPress={() => setSelected(self.id)}
          />
          {representees.map(({ id, phoneNumber, ...name }) => (
            <RadioListItem
              key={id}
              title={UserNameFormatter.formatUserName(name) || st.common.unknownUser()}
              subtitle={phoneNumber && (phones?.toNationalText(phoneNumber) ?? phoneNumber)}
              isSelected={id === selected}
              onPress={() => setSelected(id)}
            />
          ))}
        </View>
      )}
      <LoadedContent query={query} />
    </LargeTitleScrollView>
  )
})

const styles = StyleSheet.create({
  screen: { backgroundColor: ThemeColors.backgroundPrimary },
})
