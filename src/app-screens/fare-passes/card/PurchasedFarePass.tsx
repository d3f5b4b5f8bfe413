import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'

import type { FarePassAllocation } from '@quillon/api-client/records/farePass'

import { Text } from '@/design-system/text/Text'

import { FarePassCard } from './FarePassCard'
import { getPassInk } from './passColor'
import { describeWorth } from '../rules/farePassRules'

type Props = { allocation: FarePassAllocation; style?: StyleProp<ViewStyle> }

/** A pass that the rider holds, and what it is still good for. */
export function PurchasedFarePass({ allocation, style }: Props) {
  const { name, description, color } = allocation.farePass
  const ink = { color: getPassInk(color) }
  const worth = describeWorth(allocation)
  return (
    <FarePassCard name={name} description={description} color={color} style={style}>
      {worth && (
        <View>
          <Text variant={worth.details ? 'headingLarge' : 'bodyMedium'} style={ink}>
            {worth.text}
          </Text>
          {worth.details && (
            <Text variant="bodyMedium" style={ink}>
              {worth.details}
            </Text>
          )}
        </View>
      )}
    </FarePassCard>
  )
}
