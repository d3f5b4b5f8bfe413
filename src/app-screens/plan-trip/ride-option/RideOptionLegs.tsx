import { Fragment } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'

import { RideOptionLegTag } from './RideOptionLegTag'
import { getWarningForLeg } from '../rules/optionLegs'
import type { OptionLeg } from '../rules/TripOptionRecord'

type Props = { legs?: readonly OptionLeg[]; style?: StyleProp<ViewStyle> }

/** The way of an offered trip, leg by leg. */
export const RideOptionLegs = ({ legs = [], style }: Props) =>
  legs.length === 0 ? null : (
    <View style={[styles.legs, style]}>
      {legs.map((leg, index) => (
        <Fragment key={index}>
          {index > 0 && <GlyphIconWrapper icon="caret-right" size={12} scaleWithFont />}
          <RideOptionLegTag leg={leg} warning={getWarningForLeg(leg)?.text} />
        </Fragment>
      ))}
    </View>
  )

const styles = StyleSheet.create({
  legs: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
})
