import { View } from 'react-native'

import type { CompassModule } from './types'

/** Browsers tell no direction that could be relied on. */
export const useCompass: CompassModule['useCompass'] = () => ({
  heading: { get: () => null },
  isHeadingKnown: false,
})

export const TurningView: CompassModule['TurningView'] = ({
  heading: _none,
  drawnAt: _upright,
  ...rest
}) => <View {...rest} />
