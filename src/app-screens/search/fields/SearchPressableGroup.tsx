import { SearchLocationType } from '@/app-core/routing/tripVocabulary'

import { EndFieldsFrame } from './EndFieldsFrame'
import { SearchPressable } from './SearchPressable'
import type { EndProblems } from '../rules/PointValidator'

type Props = {
  originValue?: string
  destinationValue?: string
  /** The end that is being set. */
  searchType: SearchLocationType
  validation: EndProblems
  onSwapPress: () => void
  onLocationPress: (type: SearchLocationType) => void
}

const { Origin, Destination } = SearchLocationType

/** Both ends of the trip while one of them is set on the map. */
export const SearchPressableGroup = ({
  originValue,
  destinationValue,
  searchType,
  validation,
  onSwapPress,
  onLocationPress,
}: Props) => (
  <EndFieldsFrame validation={validation} onSwapPress={onSwapPress}>
    <SearchPressable
      type={Origin}
      value={originValue}
      isFocused={searchType === Origin}
      onPress={onLocationPress}
    />
    <SearchPressable
      type={Destination}
      value={destinationValue}
      isFocused={searchType === Destination}
      onPress={onLocationPress}
    />
  </EndFieldsFrame>
)
