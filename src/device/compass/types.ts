import type { ComponentType } from 'react'
import type { ViewProps } from 'react-native'

import type { LiveNumber } from '../live-number/types'

type Compass = {
  /** Whole degrees clockwise from north; null while unknown. */
  heading: LiveNumber<number | null>
  isHeadingKnown: boolean
}

export type CompassModule = {
  /** Follows the compass while `isWatching`. After an error it is silent until it is started anew. */
  useCompass: (isWatching: boolean, onError: (reason: unknown) => void) => Compass
  /** Turns with a heading, without rendering; upright while there is none. */
  TurningView: ComponentType<
    ViewProps & {
      heading?: LiveNumber<number | null>
      /** Degrees by which the content is drawn turned. */
      drawnAt?: number
    }
  >
}
