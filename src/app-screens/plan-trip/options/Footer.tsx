import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { Button } from '@/design-system/buttons/Button'
import { useButtonRow } from '@/design-system/buttons/useButtonRow'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { SheetFooter } from '@/device/bottom-sheet'
import type { SheetFooterProps } from '@/device/bottom-sheet/types'
import { st } from '@/locales'

import {
  FooterAccessibilityAction,
  FooterPaymentAction,
  FooterRidersAction,
  FooterTimeAction,
} from './footerActions'
import { FooterStateStore } from './FooterStateStore'
import { isWalkingOnlyJourney } from '../rules/journeyModes'
import { isOnDemand } from '../rules/optionLegKinds'
import type { TripOptionRecord } from '../rules/TripOptionRecord'
import { PlanTripStore } from '../stores/PlanTripStore'

/** What the rider can still change of the trip, and the button that goes on with the chosen option. */
export const Footer = observer(function Footer(props: SheetFooterProps) {
  const { row } = useButtonRow()
  const { serviceData } = PlanTripStore
  const params = PlanTripStore.getParams()
  const { isLoading, selectedTripOption, onContinuePress, paymentValidation } =
    FooterStateStore.state
  const isDisabled = !params || !serviceData
  return (
    <SheetFooter {...props} style={styles.bar}>
      <View style={row}>
        <FooterRidersAction riders={params?.riders} isDisabled={isDisabled} />
        {serviceData && serviceData.availableAccessibilityFeatures.length > 0 && (
          <FooterAccessibilityAction
            accessibilityFeatures={params?.accessibilityFeatures}
            isDisabled={isDisabled}
          />
        )}
      </View>
      <View style={row}>
        <FooterTimeAction
          allowScheduling={serviceData?.allowScheduling ?? true}
          pickupTs={params?.pickupTs}
          dropoffTs={params?.dropoffTs}
          isDisabled={isDisabled}
        />
        <FooterPaymentAction validation={paymentValidation} isDisabled={isDisabled} />
      </View>
      <Button
        text={buildButtonText(selectedTripOption)}
        isDisabled={isDisabled || !selectedTripOption}
        isLoading={isLoading}
        onPress={() => selectedTripOption && onContinuePress(selectedTripOption)}
        style={styles.button}
      />
    </SheetFooter>
  )
})

export function buildButtonText(option?: TripOptionRecord): string {
  const texts = st.components.rideOptionsCard
  if (option?.estimate) {
    const { serviceExternalName, serviceName } = option.estimate.service
    return texts.selectServiceButton({ serviceName: serviceExternalName || serviceName })
  }
  if (!option?.journeyOption) return texts.next()
  if (isWalkingOnlyJourney(option.journeyOption)) return texts.selectWalk()
  return option.journeyOption.legs.some(isOnDemand)
    ? texts.selectMixedButton()
    : texts.selectTransitButton()
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    paddingHorizontal: 16,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: ThemeColors.borderPrimary,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  button: { marginTop: 8 },
})
