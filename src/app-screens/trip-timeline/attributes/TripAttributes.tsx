import { observer } from 'mobx-react-lite'
import { View, type StyleProp, type ViewStyle } from 'react-native'

import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'

import { AccessibilityFeaturesAttribute } from './AccessibilityFeaturesAttribute'
import { RepresenteeAttribute } from './RepresenteeAttribute'
import { RidersAttribute } from './RidersAttribute'
import { TripAttributeType } from './TripAttributeType'

type Props = {
  journey: TimelineJourney
  /** Without it nothing can be changed. */
  onChangePress?: (attribute: TripAttributeType) => void
  style?: StyleProp<ViewStyle>
}

/** Who travels, and what they need. */
export const TripAttributes = observer(function TripAttributes({
  journey,
  onChangePress,
  style,
}: Props) {
  const change = (attribute: TripAttributeType) => onChangePress && (() => onChangePress(attribute))
  return (
    <View style={[{ width: '100%' }, style]}>
      <RepresenteeAttribute riderId={journey.riderId} />
      <RidersAttribute riders={journey.riders} onChangePress={change(TripAttributeType.Riders)} />
      {journey.accessibilityFeatures && (
        <AccessibilityFeaturesAttribute
          accessibilityFeatures={journey.accessibilityFeatures}
          onChangePress={change(TripAttributeType.AccessibilityFeatures)}
        />
      )}
    </View>
  )
})
