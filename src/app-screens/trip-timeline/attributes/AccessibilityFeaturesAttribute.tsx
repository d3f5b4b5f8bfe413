import type { RequestAccessibilityFeature } from '@quillon/api-client/records/party'

import { AccessibilityFeatureIcons } from '@/app-screens/plan-trip/rules/partyIcons'
import { accessibilityTypeToString } from '@/app-screens/plan-trip/rules/partyNames'
import { st } from '@/locales'

import { BaseTripAttribute } from './BaseTripAttribute'
import { describeCounts } from './describeCounts'

type Props = {
  accessibilityFeatures: readonly RequestAccessibilityFeature[]
  onChangePress?: () => void
}

export function AccessibilityFeaturesAttribute({ accessibilityFeatures, onChangePress }: Props) {
  const [first] = accessibilityFeatures
  return first ? (
    <BaseTripAttribute
      icon={AccessibilityFeatureIcons[first.type]}
      label={describeCounts(accessibilityFeatures, accessibilityTypeToString)}
      accessibilityLabel={st.screens.myTrips.changeAccessibilityFeatures()}
      onChangePress={onChangePress}
    />
  ) : null
}
